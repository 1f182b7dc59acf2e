import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EkAutoScaledImage, LottiePlayer, TEST_IDS, useZudTheme } from '@/core';
import type { AnimationDocument } from '@/sdk/animation';
import { EkText } from '@/ui/text/EkText';

type ZudInformationalScreenLayoutProps = PropsWithChildren<{
  bannerImageUrl?: string;
  title?: string;
  body?: string;
  /** Played once, in place of the banner. */
  lottieSource?: AnimationDocument;
  bodyPaddingHorizontal?: number;
}>;

/** A picture, what it is about, and at the bottom of the page what can be done. */
export function ZudInformationalScreenLayout({
  bannerImageUrl,
  title,
  body,
  lottieSource,
  bodyPaddingHorizontal = 0,
  children,
}: ZudInformationalScreenLayoutProps) {
  const { colors } = useZudTheme();
  const hasPicture = !!lottieSource || !!bannerImageUrl;
  return (
    <View testID={TEST_IDS.ZudInformationalScreenLayout_View_Ancestor} style={styles.page}>
      <ScrollView
        contentContainerStyle={[styles.content, !hasPicture && styles.withoutPicture]}
        alwaysBounceVertical={false}
      >
        {lottieSource ? (
          <View testID={TEST_IDS.ZudInformationalScreenLayout_View_Lottie} style={styles.animation}>
            <LottiePlayer source={lottieSource} loop={false} />
          </View>
        ) : (
          !!bannerImageUrl && <EkAutoScaledImage source={{ uri: bannerImageUrl }} />
        )}
        <EkText size={24} accessibilityRole="header" style={styles.title}>
          {title}
        </EkText>
        <EkText size={16} style={[styles.text, { color: colors.grayDark, paddingHorizontal: bodyPaddingHorizontal }]}>
          {body}
        </EkText>
      </ScrollView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  // On tablets a picture across the page would leave no room for the texts.
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 16,
    paddingBottom: 16,
  },
  withoutPicture: { paddingTop: 24 },
  animation: { width: '100%', height: 220, marginTop: 62 },
  title: { fontWeight: '600', textAlign: 'center', paddingHorizontal: 16 },
  text: { textAlign: 'center' },
});
