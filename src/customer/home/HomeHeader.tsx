import { ImageBackground, StyleSheet, View } from 'react-native';
import { EConfigurableText, EHomeScreenOverlayConfigOptions, EImageCategory } from '@/common';
import {
  EkAutoScaledImage,
  TEST_IDS,
  useBrandingContext,
  useConfigurableText,
  useZudTheme,
  useZudThemeContext,
  type ZudTheme,
} from '@/core';
import { EkLogo, EkTitle, useGetDeviceType, useRandomImageUrl } from '@/ui';
import { HomeButtons } from './HomeButtons';

/** The tenant's picture with its logo and greeting, and the buttons that most people come for. */
export function HomeHeader() {
  const theme = useZudTheme();
  const uri = useRandomImageUrl(EImageCategory.HomeScreen);
  const overlayColor = getOverlayColor(theme);

  return (
    <ImageBackground
      testID={TEST_IDS.HomeScreen_ImageBackground}
      source={uri ? { uri } : undefined}
      imageStyle={overlayColor && styles.dimmed}
      style={[styles.header, overlayColor && styles.behindDimmed]}
    >
      {overlayColor && <View style={[StyleSheet.absoluteFill, styles.overlay, { backgroundColor: overlayColor }]} />}
      <Logo />
      <Greeting />
      <HomeButtons />
    </ImageBackground>
  );
}

/** Nothing where the tenant wants its picture as it is. */
function getOverlayColor({ colors, homeOverlay }: ZudTheme) {
  switch (homeOverlay?.homeOverlayConfig) {
    case EHomeScreenOverlayConfigOptions.None:
      return undefined;
    case EHomeScreenOverlayConfigOptions.Auto:
      return colors.primary;
    default:
      return homeOverlay?.homeOverlayColor || colors.primary;
  }
}

function Logo() {
  const { HomeScreenImage } = useZudThemeContext().images;
  const { width: windowWidth } = useGetDeviceType();
  const logo = { testID: TEST_IDS.HomeScreen_EkLogo, width: Math.min(windowWidth * 0.6, 300) };
  return HomeScreenImage.uri ? <EkAutoScaledImage {...logo} source={HomeScreenImage} /> : <EkLogo {...logo} />;
}

function Greeting() {
  const { colors } = useZudTheme();
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const greeting = text(EConfigurableText.WelcomeScreen).replace('[BusinessName]', () => info?.name ?? '');
  if (!greeting) return null;

  return (
    <View role="group" accessibilityLabel="Welcome title text">
      <EkTitle
        testID={TEST_IDS.HomeScreen_EkTitle}
        accessibilityRole="header"
        size={28}
        style={[styles.greeting, { textShadowColor: colors.primary }]}
      >
        {greeting}
      </EkTitle>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 20, paddingTop: 48, paddingBottom: 96 + 20 },
  behindDimmed: { backgroundColor: '#2727274d' },
  dimmed: { opacity: 0.5 },
  overlay: { opacity: 0.6 },
  greeting: {
    color: 'white',
    textAlign: 'center',
    paddingHorizontal: 16,
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 4,
  },
});
