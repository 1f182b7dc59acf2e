import { useState } from 'react';
import { View } from 'react-native';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  useGetImageHeight,
  ZudCard,
  ZudContainer,
  ZudImage,
  ZudLoadingIndicator,
  ZudText,
  ZudTouchableOverlay,
} from '@/ui';

interface PrepaidPromotionsListProps {
  /** Missing where they can't be had. */
  promotions?: PrepaidPromotion[];
  loading: boolean;
  retry?: () => unknown;
  viewPromotionDetail: (promotion: PrepaidPromotion) => void;
}

export function PrepaidPromotionsList({ promotions, loading, retry, viewPromotionDetail }: PrepaidPromotionsListProps) {
  if (loading) return <ZudLoadingIndicator size="lg" />;
  if (!promotions) return <SomethingWentWrongScreen retry={retry} />;
  return promotions.map(promotion => (
    <PrepaidPromotionsListItem
      // Details are numbered through, wash books and plans are not.
      key={promotion.prepaidPromotionDetail.id}
      prepaidPromotion={promotion}
      viewPromotionDetail={() => viewPromotionDetail(promotion)}
    />
  ));
}

interface PrepaidPromotionsListItemProps {
  prepaidPromotion: PrepaidPromotion;
  viewPromotionDetail: () => void;
}

export function PrepaidPromotionsListItem({ prepaidPromotion, viewPromotionDetail }: PrepaidPromotionsListItemProps) {
  const { name, sub_title, tile_image_url } = prepaidPromotion.prepaidPromotionDetail;
  const [width, setWidth] = useState(0);
  const height = useGetImageHeight(tile_image_url, width);

  return (
    <ZudCard borderRadius="md">
      <ZudTouchableOverlay onPress={viewPromotionDetail} colorType="black">
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <ZudImage uri={tile_image_url} height={height ?? 150} borderRadius="none" noImageIcon="image" />
        </View>
        <ZudContainer padding={4} gap={1}>
          <ZudText.BodyXl fontWeight="bold" color="black">
            {name}
          </ZudText.BodyXl>
          {!!sub_title && <ZudText.BodyMd color="grayDark">{sub_title}</ZudText.BodyMd>}
        </ZudContainer>
      </ZudTouchableOverlay>
    </ZudCard>
  );
}
