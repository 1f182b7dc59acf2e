import { Image } from 'react-native';
import { EBrandingImage } from '@/common';
import { TEST_IDS, useZudThemeContext } from '@/core';

export function DogWashImage() {
  const { uri } = useZudThemeContext().images[EBrandingImage.WashClean];
  return (
    <Image
      testID={TEST_IDS.DogWashImage_Image}
      source={{ uri }}
      resizeMode="contain"
      style={{ width: '100%', height: 300 }}
    />
  );
}
