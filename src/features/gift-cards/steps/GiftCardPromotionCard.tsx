import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import {
  useGetImageHeight,
  ZudCard,
  ZudCardPressIcon,
  ZudContainer,
  ZudImage,
  ZudText,
  ZudTouchableOverlay,
} from '@/ui';

type GiftCardPromotionCardProps = { promotion: GiftCardPromotion; onPress: (promotion: GiftCardPromotion) => void };

/** An offer to choose. */
export function GiftCardPromotionCard({ promotion, onPress }: GiftCardPromotionCardProps) {
  const heightToWidth = useGetImageHeight(promotion.promotion_tile_image_url, 1);

  return (
    <ZudCard>
      <ZudTouchableOverlay accessibilityLabel={promotion.marketing_label} onPress={() => onPress(promotion)}>
        <ZudImage
          uri={promotion.promotion_tile_image_url}
          aspectRatio={heightToWidth && 1 / heightToWidth}
          height={160}
          resizeMode="cover"
        />
        <ZudContainer flexDirection="row" alignItems="center" gap={4} padding={4}>
          <ZudText.BodyLg fontWeight="bold" color="black" numberOfLines={1} ellipsizeMode="tail" style={{ flex: 1 }}>
            {promotion.marketing_label}
          </ZudText.BodyLg>
          <ZudCardPressIcon />
        </ZudContainer>
      </ZudTouchableOverlay>
    </ZudCard>
  );
}
