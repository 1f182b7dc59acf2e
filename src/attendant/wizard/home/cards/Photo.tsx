import type { ComponentProps } from 'react';
import { ZudContainer, ZudExpandable, ZudImage } from '@/ui';

type PhotoProps = Pick<ComponentProps<typeof ZudImage>, 'uri' | 'aspectRatio' | 'resizeMode'> & {
  width?: number;
  accessibilityLabel: string;
};

/** A press shows it as large as the screen. Where there is none, nothing can be pressed. */
export function Photo({ width, accessibilityLabel, ...image }: PhotoProps) {
  const photo = <ZudImage {...image} />;
  return image.uri ? (
    <ZudExpandable {...{ width, accessibilityLabel }}>{photo}</ZudExpandable>
  ) : (
    <ZudContainer width={width}>{photo}</ZudContainer>
  );
}
