import type { SubscriptionCoupon } from '@/core';

/** What a coupon takes off a plan: "$5.00 off for 3 months". The cost is in cents. */
export function useActiveDiscountInfo(
  coupon: SubscriptionCoupon | null | undefined,
  subscriptionCost: number | undefined,
) {
  const { name, duration_in_months: months, amount_off, percent_off, label_override } = coupon ?? {};
  const dollars = amount_off ? amount_off / 100 : ((subscriptionCost ?? 0) / 100) * ((percent_off ?? 0) / 100);
  const duration = months ? `off for ${months} ${months === 1 ? 'month' : 'months'}` : 'off per month';

  return { couponName: name ?? '', discountLabel: label_override || `$${dollars.toFixed(2)} ${duration}` };
}
