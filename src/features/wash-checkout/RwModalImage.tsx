import { Image, useWindowDimensions } from 'react-native';
import type { EBrandingImage } from '@/common';
import { useZudThemeContext } from '@/core';

/** The tenant's picture for a modal that says why there is no wash here and now. */
export function RwModalImage({ image }: { image: EBrandingImage }) {
  const { uri } = useZudThemeContext().images[image];
  const { height } = useWindowDimensions();
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      style={{ width: '100%', height: height * 0.15, marginTop: 5, marginBottom: 20 }}
    />
  );
}
