import type { PropsWithChildren } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EImageCategory } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { useRandomImageUrl } from './useRandomImageUrl';

type EkTransparentImageBackgroundProps = PropsWithChildren<{
  imageCategory?: `${EImageCategory}`;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** A screen's content over one of the tenant's images, which shows faintly in the tenant's colour. */
export function EkTransparentImageBackground({
  imageCategory = EImageCategory.HomeScreen,
  style,
  testID = TEST_IDS.TransparentImageBackground_ImageBackground,
  children,
}: EkTransparentImageBackgroundProps) {
  const { colors } = useZudTheme();
  const uri = useRandomImageUrl(imageCategory);

  return (
    <ImageBackground
      testID={testID}
      source={uri ? { uri } : undefined}
      imageStyle={{ opacity: 0.1 }}
      style={[{ flex: 1, backgroundColor: colors.surface }, style]}
    >
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, { backgroundColor: colors.primary, opacity: 0.1 }]} />
      {children}
    </ImageBackground>
  );
}
