import type { PropsWithChildren } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, ScrollView, type StyleProp, StyleSheet } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, EkTitle, useGetDeviceType } from '@/ui';

type EkDogWashPageViewProps = PropsWithChildren<{
  imgSource: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  title: string;
  description?: string;
}>;

/** One page of the tips. */
export function EkDogWashPageView({ imgSource, imgStyle, title, description, children }: EkDogWashPageViewProps) {
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();

  return (
    <ScrollView testID={TEST_IDS.DogWashOnboardingScreen_EkDogWashPageView} contentContainerStyle={styles.page}>
      <Image
        testID={TEST_IDS.DogWashPageView_Image}
        source={imgSource}
        resizeMode="contain"
        style={[{ width: '100%', height: height * 0.45 }, imgStyle]}
      />
      <EkTitle
        testID={TEST_IDS.DogWashPageView_EkTitle}
        accessibilityRole="header"
        size={23}
        style={[styles.centered, { color: colors.primary }]}
      >
        {title}
      </EkTitle>
      {description && (
        <EkText testID={TEST_IDS.DogWashPageView_CenteredText_Description} size={16} style={styles.centered}>
          {description}
        </EkText>
      )}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, padding: 20 },
  centered: { maxWidth: 500, textAlign: 'center' },
});
