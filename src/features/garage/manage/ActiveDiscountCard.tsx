import { View } from 'react-native';
import type { SubscriptionCoupon } from '@/core';
import { GarageEditCard } from '@/features/garage/GarageEditCard';
import { EkText } from '@/ui';
import { useActiveDiscountInfo } from './useActiveDiscountInfo';

interface ActiveDiscountCardProps {
  coupon: SubscriptionCoupon | null | undefined;
  /** In cents. */
  subscriptionCost: number | undefined;
}

export function ActiveDiscountCard({ coupon, subscriptionCost }: ActiveDiscountCardProps) {
  const { couponName, discountLabel } = useActiveDiscountInfo(coupon, subscriptionCost);
  return (
    couponName && (
      <GarageEditCard header="Active Discount">
        <View>
          <EkText.Bold size={16}>{couponName}</EkText.Bold>
          <EkText>{discountLabel}</EkText>
        </View>
      </GarageEditCard>
    )
  );
}
