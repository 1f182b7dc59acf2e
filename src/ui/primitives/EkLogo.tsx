import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { EkAutoScaledImage, TEST_IDS, useZudThemeContext } from '@/core';

const shippedLogo: ImageSourcePropType = require('@tenant/images/logo-transparent.png');

type EkLogoProps = {
  style?: StyleProp<ImageStyle>;
  /** The logo keeps its proportions, so only one length counts: the width when given. */
  width?: number;
  height?: number;
  testID?: string;
};

export function EkLogo({ style, width, height, testID = TEST_IDS.EkLogo_EkAutoScaledImage }: EkLogoProps) {
  const { BrandLogo } = useZudThemeContext().images;
  return (
    <EkAutoScaledImage
      testID={testID}
      source={BrandLogo.uri ? { uri: BrandLogo.uri } : shippedLogo}
      resizeMode="contain"
      {...(width ? { width } : { height })}
      style={style}
    />
  );
}
