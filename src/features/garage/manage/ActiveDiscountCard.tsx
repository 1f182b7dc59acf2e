import { View } from 'react-native';
import type { SubscriptionCoupon } from '@/core';
import { GarageEditCard } from '@/features/garage/GarageEditCard';
import type { ProductPrice } from '@/features/products/Product';
import { EkText } from '@/ui';
import { useActiveDiscountInfo } from './useActiveDiscountInfo';

interface ActiveDiscountCardProps {
  coupon: SubscriptionCoupon | null | undefined;
  /** In cents. */
  subscriptionCost: number | undefined;
  /** Says how often that is due. */
  price?: ProductPrice;
}

export function ActiveDiscountCard({ coupon, subscriptionCost, price }: ActiveDiscountCardProps) {
  const { couponName, discountLabel } = useActiveDiscountInfo(coupon, subscriptionCost, price);
  return (
    couponName && (
      <GarageEditCard header="Active Discount">
        <View>
          <EkText.Bold size={16}>{couponName}</EkText.Bold>
          {!!discountLabel && <EkText>{discountLabel}</EkText>}
        </View>
      </GarageEditCard>
    )
  );
}
