import type { SubscriptionCoupon } from '@/core';
import { useActiveDiscountInfo } from './useActiveDiscountInfo';

test.each<[string, SubscriptionCoupon, string]>([
  ['an amount for good', { amount_off: 500 }, '$5.00 off per month'],
  ['a share for some months', { percent_off: 20, duration_in_months: 3 }, '$6.00 off for 3 months'],
  ['an amount before a share', { amount_off: 500, percent_off: 20, duration_in_months: 1 }, '$5.00 off for 1 month'],
  ["the tenant's own words", { amount_off: 500, label_override: 'Half price' }, 'Half price'],
])('the label of %s', (_, coupon, label) => {
  expect(useActiveDiscountInfo(coupon, 2999).discountLabel).toBe(label);
});
