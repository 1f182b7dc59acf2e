import { StyleSheet, View } from 'react-native';
import { toDisplayDate } from '@/common';
import type { PromotionDetail } from '@/features/prepaid-promotions/PrepaidPromotion';
import { useExpirationDate } from '@/features/wash-checkout/summary/useExpirationDate';
import { ZudContainer, ZudImage, ZudPillWithText, ZudText } from '@/ui';

interface PrepaidPromotionSummaryCardProps {
  prepaidPromotionDetail: PromotionDetail;
  expirationIntervalType: 'prepaid_wash_expiration_interval' | 'prepaid_plan_expiration_in_days';
}

/** The promotion that is being bought, and until when it can be used. */
export function PrepaidPromotionSummaryCard({
  prepaidPromotionDetail: { name, sub_title, tile_image_url },
  expirationIntervalType,
}: PrepaidPromotionSummaryCardProps) {
  const { expirationDate } = useExpirationDate({ key: expirationIntervalType });

  return (
    <View>
      <ZudContainer
        flexDirection="row"
        alignItems="center"
        height={100}
        backgroundColor="white"
        borderWidth={1}
        borderColor="borderGray"
      >
        <View style={styles.image}>
          <ZudImage uri={tile_image_url} borderRadius="none" resizeMode="cover" noImageIcon="image" />
        </View>
        <ZudContainer flex={1} paddingHorizontal={4}>
          <ZudText.BodyMd fontWeight="bold" color="black" numberOfLines={2}>
            {name}
          </ZudText.BodyMd>
          {!!sub_title && (
            <ZudText.BodySm color="info" numberOfLines={2}>
              {sub_title}
            </ZudText.BodySm>
          )}
        </ZudContainer>
      </ZudContainer>
      {expirationDate !== undefined && (
        <View style={styles.pill}>
          <ZudPillWithText
            size="md"
            colorType="warning"
            shade="medium"
            text={`Use by ${toDisplayDate(expirationDate)}`}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { width: 98, height: 98 },
  pill: { position: 'absolute', top: -8, left: 8 },
});
