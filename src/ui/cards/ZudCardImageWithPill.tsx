import type { ReactNode } from 'react';
import { NoImage } from '@/ui/images/NoImage';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudCard, type ZudCardProps } from './ZudCard';
import { ZudImageWithPill, type ZudImageWithPillProps } from './ZudImageWithPill';
import { ZudRow } from './ZudRow';

type ZudCardImageWithPillProps = Omit<ZudImageWithPillProps, 'padding'> &
  Pick<ZudCardProps, 'width' | 'glowConfig'> & {
    /** Stand above and below the image. */
    headerLeft?: ReactNode;
    headerRight?: ReactNode;
    footerLeft?: ReactNode;
    footerRight?: ReactNode;
    /** Stands in place of the image when there is none, instead of the icon. */
    noImageOverlay?: ReactNode;
    removeImagePadding?: boolean;
  };

export function ZudCardImageWithPill({
  width,
  glowConfig,
  headerLeft,
  headerRight,
  footerLeft,
  footerRight,
  noImageOverlay,
  removeImagePadding = false,
  ...image
}: ZudCardImageWithPillProps) {
  const padding = removeImagePadding ? 0 : 1;
  return (
    <ZudCard width={width} glowConfig={glowConfig}>
      <ZudContainer padding={padding}>
        {(headerLeft || headerRight) && <ZudRow left={headerLeft} right={headerRight} />}
        {image.uri ? (
          <ZudImageWithPill {...image} padding={removeImagePadding ? 0 : undefined} />
        ) : (
          <ZudContainer height={120} padding={padding}>
            <NoImage icon={image.noImageIcon}>{noImageOverlay}</NoImage>
          </ZudContainer>
        )}
        {(footerLeft || footerRight) && <ZudRow left={footerLeft} right={footerRight} />}
      </ZudContainer>
    </ZudCard>
  );
}
