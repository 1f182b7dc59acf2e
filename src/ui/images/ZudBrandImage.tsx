import type { EBrandingImage } from '@/common';
import { useZudThemeContext } from '@/core';
import { ZudImage, type ZudImageProps } from './ZudImage';

type ZudBrandImageProps = ZudImageProps & { image: `${EBrandingImage}` };

/** One of the tenant's images. */
export function ZudBrandImage({ image, ...props }: ZudBrandImageProps) {
  const { images } = useZudThemeContext();
  return <ZudImage uri={images[image].uri} {...props} />;
}
