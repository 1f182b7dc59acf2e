import { EIntervalType, EStripeCouponDuration, toDollars } from '@/common';
import type { SubscriptionCoupon } from '@/core';
import type { ProductPrice } from '@/features/products/Product';
import { getIntervalStringForLabel, getSimpleLabel } from '@/features/products/prices/intervalLabels';
import { getCouponDiscount, getDiscountedTerm } from '@/features/products/prices/planDiscounts';

type Term = Pick<ProductPrice, 'interval_type' | 'interval_count'>;

/** What a coupon takes off a plan: "$5.00 off for 3 months". The cost is in cents, and due once a term. */
export function useActiveDiscountInfo(
  coupon: SubscriptionCoupon | null | undefined,
  subscriptionCost: number | undefined,
  term: Term = MONTHLY,
) {
  const discount = getCouponDiscount(coupon ?? {}, subscriptionCost ?? 0);
  // A coupon can also give the plan a price of its own. It names no amount.
  const label = discount ? `${toDollars(discount)} off ${describeDuration(coupon ?? {}, term)}` : '';
  return { couponName: coupon?.name ?? '', discountLabel: coupon?.label_override || label };
}

const MONTHLY: Term = { interval_type: EIntervalType.MONTH, interval_count: 1 };

function describeDuration(
  { duration, duration_in_months: months }: SubscriptionCoupon,
  { interval_type, interval_count }: Term,
) {
  if (duration === EStripeCouponDuration.Once) return 'your next payment';
  if (!months) return getSimpleLabel(interval_type, interval_count);
  const { type, count } = getDiscountedTerm(months, interval_type, interval_count);
  return `for ${count === 1 ? '1 ' : ''}${getIntervalStringForLabel(type, count)}`;
}
