import type { EBrandingImage } from '@/common';
import { EkAutoScaledImage, useZudThemeContext } from '@/core';

type EkBrandImageProps = { brandImage: `${EBrandingImage}`; width?: number; height?: number };

export function EkBrandImage({ brandImage, width, height }: EkBrandImageProps) {
  const { images } = useZudThemeContext();
  return <EkAutoScaledImage source={images[brandImage]} width={width} height={height} />;
}
