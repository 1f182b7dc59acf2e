import { EIntervalType } from '@/common';
import type { SubscriptionCoupon } from '@/core';
import { useActiveDiscountInfo } from './useActiveDiscountInfo';

const YEARLY = { interval_type: EIntervalType.YEAR, interval_count: 1 };

test.each<[string, SubscriptionCoupon, string, string]>([
  ['an amount for good', { amount_off: 500 }, '$5.00 off per month', '$5.00 off per year'],
  [
    'a share for some months',
    { percent_off: 20, duration_in_months: 3 },
    '$6.00 off for 3 months',
    '$6.00 off for 1 year',
  ],
  [
    'an amount before a share',
    { amount_off: 500, percent_off: 20, duration_in_months: 1 },
    '$5.00 off for 1 month',
    '$5.00 off for 1 year',
  ],
  [
    'an amount for one payment',
    { amount_off: 500, duration: 'once' },
    '$5.00 off your next payment',
    '$5.00 off your next payment',
  ],
  ['a price of its own', { duration: 'forever' }, '', ''],
  ["the tenant's own words", { amount_off: 500, label_override: 'Half price' }, 'Half price', 'Half price'],
])('the label of %s, by month and by year', (_, coupon, monthly, yearly) => {
  expect(useActiveDiscountInfo(coupon, 2999).discountLabel).toBe(monthly);
  expect(useActiveDiscountInfo(coupon, 2999, YEARLY).discountLabel).toBe(yearly);
});
