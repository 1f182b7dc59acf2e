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
  const { data: animations } = useFetchData(getActiveAnimations);
  // Effects below depend on these lists: the theme's animations are downloaded again when theirs changes.
  const branding = useMemo(() => data && selectBranding(data, animations, urlScheme), [data, animations]);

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
  return branding ? <BrandingContextProvider value={branding}>{children}</BrandingContextProvider> : <IsLoading />;
}

function getActiveAnimations() {
  return ApiUtility.send<LottieAnimation[]>(
    EHttpMethod.Get,
    EEndpointType.Anonymous,
    'lottie-animations/get-active-lottie-animations',
  );
}
