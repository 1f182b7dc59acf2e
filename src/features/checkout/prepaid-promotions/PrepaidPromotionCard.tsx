import { View } from 'react-native';
import { EkRichText, ZudCard, ZudContainer, ZudIcon, ZudImage, ZudPressableCard, ZudText } from '@/ui';

/** What a promotion's tile shows of it. */
export interface PromotionTile {
  prepaidPromotionDetail?: {
    name?: string | null;
    sub_title?: string | null;
    /** HTML. */
    description?: string | null;
    tile_image_url?: string | null;
  } | null;
}

type PrepaidPromotionCardProps<Promotion extends PromotionTile> = {
  promotion: Promotion;
  size?: 'lg' | 'md' | 'sm';
  showArrow?: boolean;
  onPress?: (promotion: Promotion) => unknown;
};

/** The tile of an offer that sells washes or plans in advance. */
export function PrepaidPromotionCard<Promotion extends PromotionTile>({
  promotion,
  size = 'lg',
  showArrow,
  onPress,
}: PrepaidPromotionCardProps<Promotion>) {
  const detail = promotion.prepaidPromotionDetail;
  if (!detail) return null;

  const content = (
    <ZudContainer flex={1} flexDirection="row" alignItems="center" gap={4}>
      <View style={{ width: IMAGE_WIDTHS[size] ?? IMAGE_WIDTHS.sm, maxWidth: '40%' }}>
        <ZudImage uri={detail.tile_image_url} noImageIcon="image" resizeMode="cover" aspectRatio={1} />
      </View>
      <ZudContainer flex={1} gap={1}>
        <ZudText.BodyLg fontWeight="bold" color="primaryDark">
          {detail.name}
        </ZudText.BodyLg>
        <ZudText.BodySm color="grayDark">{detail.sub_title}</ZudText.BodySm>
        {size === 'lg' && <EkRichText html={detail.description} />}
      </ZudContainer>
      {(showArrow ?? size === 'lg') && <ZudIcon icon="chevron-right" size="sm" color="grayDark" />}
    </ZudContainer>
  );

  return onPress ? (
    <ZudPressableCard padding={3} onPress={() => onPress(promotion)}>
      {content}
    </ZudPressableCard>
  ) : (
    <ZudCard padding={3}>{content}</ZudCard>
  );
}

const IMAGE_WIDTHS = { lg: 200, md: 150, sm: 100 };
