import type { EBrandingImage } from '@/common';
import { EkAutoScaledImage, useZudThemeContext } from '@/core';

type EkBrandImageProps = { brandImage: `${EBrandingImage}`; width?: number; height?: number; maxHeight?: number };

export function EkBrandImage({ brandImage, width, height, maxHeight }: EkBrandImageProps) {
  const { images } = useZudThemeContext();
  return (
    <EkAutoScaledImage
      source={images[brandImage]}
      width={width}
      height={height}
      resizeMode="contain"
      style={{ maxHeight }}
    />
  );
}
