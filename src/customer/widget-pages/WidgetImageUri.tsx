import type { ReactNode } from 'react';
import type { EBrandingImage, EImageCategory } from '@/common';
import { useZudThemeContext } from '@/core';
import { useRandomImageUrl } from '@/ui';
import type { WidgetImageSource } from './WidgetPageConfig';

interface WidgetImageUriProps {
  image?: WidgetImageSource | null;
  children: (uri?: string) => ReactNode;
}

/** Finds the address of a picture. A random one stays the same for as long as it is shown. */
export function WidgetImageUri({ image, children }: WidgetImageUriProps) {
  const { images } = useZudThemeContext();
  switch (image?.type) {
    case 'BRAND':
      return children(images[image.key as EBrandingImage]?.uri || undefined);
    case 'EXTERNAL':
      return children(image.url || undefined);
    case 'CATEGORY_RANDOM':
      return <RandomImageUri category={image.category as EImageCategory}>{children}</RandomImageUri>;
    default:
      return children();
  }
}

function RandomImageUri({ category, children }: { category: EImageCategory } & Pick<WidgetImageUriProps, 'children'>) {
  return children(useRandomImageUrl(category));
}
