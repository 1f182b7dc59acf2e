import { type PropsWithChildren, useMemo } from 'react';
import { EEndpointType, type LottieAnimation } from '@/common';
import { StartUpScreen } from '@/core/configuration/StartUpScreen';
import { IsLoading } from '@/core/loading/IsLoading';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { useFetchData } from '@/core/state/useFetchData';
import { urlScheme } from '@/sdk/app-information';
import { BrandingContextProvider } from './BrandingContext';
import { loadBranding } from './loadBranding';
import { selectBranding } from './selectBranding';

/** Holds the start until the tenant's branding is there. Nothing waits for the list of animations. */
export function BrandingProvider({ children }: PropsWithChildren) {
  const { data, isError, retry } = useFetchData(loadBranding);
  const { data: animations, loading: isLoadingAnimations } = useFetchData(getActiveAnimations);
  // Effects below depend on these lists. The animations come later, and leave the others as they are.
  const branding = useMemo(() => data && selectBranding(data, [], urlScheme), [data]);

  if (isError) {
    return (
      <StartUpScreen
        header="Something went wrong"
        body="Something went wrong while trying to load the app. Click the button to retry or restart the app if the issue persists."
        button="Retry"
        onPress={() => retry()}
      />
    );
  }
  if (!branding) return <IsLoading />;
  const animationsWithoutOverrides = isLoadingAnimations
    ? undefined
    : (animations ?? branding.animationsWithoutOverrides);
  return (
    <BrandingContextProvider value={{ ...branding, animationsWithoutOverrides }}>{children}</BrandingContextProvider>
  );
}

function getActiveAnimations() {
  return ApiUtility.send<LottieAnimation[]>(
    EHttpMethod.Get,
    EEndpointType.Anonymous,
    'lottie-animations/get-active-lottie-animations',
  );
}
