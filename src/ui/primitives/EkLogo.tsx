import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { EkAutoScaledImage, TEST_IDS, useZudThemeContext } from '@/core';

const shippedLogo: ImageSourcePropType = require('@assets/images/logo-transparent.png');

type EkLogoProps = {
  style?: StyleProp<ImageStyle>;
  /** The logo keeps its proportions, so only one length counts: the width when given. */
  width?: number;
  height?: number;
};

export function EkLogo({ style, width, height }: EkLogoProps) {
  const { BrandLogo } = useZudThemeContext().images;
  return (
    <EkAutoScaledImage
      testID={TEST_IDS.EkLogo_EkAutoScaledImage}
      source={BrandLogo.uri ? { uri: BrandLogo.uri } : shippedLogo}
      resizeMode="contain"
      {...(width ? { width } : { height })}
      style={style}
    />
  );
}
