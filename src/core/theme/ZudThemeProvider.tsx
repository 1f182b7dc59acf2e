import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { ThemeProvider } from 'react-native-paper';
import { EEndpointType } from '@/common';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { useFetchDataWithDependencies } from '@/core/state/useFetchDataWithDependencies';
import { keyImages, keyTexts, overrideAnimations } from './applyOverrides';
import { useBrandingContext } from './BrandingContext';
import { createZudTheme, findUnusableColors } from './createZudTheme';
import type { Theme } from './Theme';
import { DEFAULT_THEME_ID, type ThemeId, ZudThemeContextProvider } from './ZudThemeContext';

/** Turns the tenant's branding and the chosen theme into what every screen draws with. */
export function ZudThemeProvider({ children }: PropsWithChildren) {
  const { defaultTheme, brandImages, configurableTexts, animationsWithoutOverrides } = useBrandingContext();
  const { chosenTheme, loading, setThemeId } = useChosenTheme();
  const theme = chosenTheme ?? defaultTheme;

  useEffect(() => {
    const unusable = theme ? findUnusableColors(theme) : [];
    if (unusable.length) ErrorUtility.captureError(`The theme has unusable colors (${unusable.join(', ')}).`);
  }, [theme]);

  const zudTheme = createZudTheme(theme);
  // Each new list is downloaded.
  const animations = useMemo(
    () =>
      animationsWithoutOverrides &&
      overrideAnimations(animationsWithoutOverrides, theme?.themeLottieAnimationOverrides),
    [animationsWithoutOverrides, theme],
  );

  return (
    <ZudThemeContextProvider
      value={{
        zudTheme,
        images: keyImages(brandImages, theme?.themeBrandImageOverrides),
        configurableTextsKeyed: keyTexts(configurableTexts, theme?.themeDynamicTextOverrides),
        animations,
        loading,
        setThemeId,
      }}
    >
      <ThemeProvider theme={zudTheme}>{children}</ThemeProvider>
    </ZudThemeContextProvider>
  );
}

/** The theme last chosen. There is none while the branding's default theme is in force. */
function useChosenTheme() {
  const [themeId, setThemeId] = useState<ThemeId>();
  // The theme in force stays while another is loaded, and when that can't be had.
  const { data, loading } = useFetchDataWithDependencies(() => getTheme(themeId), [themeId]);

  return { chosenTheme: data, loading: themeId === undefined || loading, setThemeId };
}

async function getTheme(themeId?: ThemeId) {
  if (themeId === undefined || themeId === DEFAULT_THEME_ID) return undefined;
  return ApiUtility.send<Theme | undefined>(EHttpMethod.Post, EEndpointType.Anonymous, 'branding/get-theme-by-id', {
    body: { themeId },
  });
}
