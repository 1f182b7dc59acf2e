import { View } from 'react-native';
import { ZudImage, type ZudImageProps } from '@/ui/images/ZudImage';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudPillWithText, type ZudPillWithTextProps } from '@/ui/pills/ZudPillWithText';

export type ZudImageWithPillProps = Pick<
  ZudImageProps,
  'uri' | 'noImageIcon' | 'borderRadius' | 'accessibilityLabel'
> & {
  /** Height and padding count in points. */
  height?: number;
  padding?: number;
  /** Laid over the image; later ones cover earlier ones. */
  badges?: ImageBadge[];
};

type ImageBadge = Omit<ZudPillWithTextProps, 'key'> & { key: string; text: string };

export function ZudImageWithPill({ height = 120, padding = 4, badges = [], ...image }: ZudImageWithPillProps) {
  return (
    <View style={{ width: '100%', height, padding }}>
      <ZudImage {...image} />
      {badges.map(({ key, position, positionLocation, ...pill }) => (
        <ZudContainer key={key} position={position} positionLocation={positionLocation}>
          <ZudPillWithText {...pill} />
        </ZudContainer>
      ))}
    </View>
  );
}
