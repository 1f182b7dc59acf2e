import { calculateBillingStatusFromSubscription, calculateIsMember } from './billingStatus';

test.each<[string | undefined, boolean, string, boolean]>([
  ['active', false, 'Regular', true],
  ['active', true, 'CancelAtPeriodEnd', true],
  ['unpaid', true, 'Overdue', true],
  ['past_due', true, 'Overdue', true],
  ['unpaid', false, 'Overdue', true],
  ['canceled', true, 'Canceled', false],
  ['incomplete_expired', false, 'Canceled', false],
  ['incomplete', false, 'None', false],
  [undefined, false, 'None', false],
])('a subscription that is %s, to end (%s), counts as %s', (status, ends, expected, isMember) => {
  const billingStatus = calculateBillingStatusFromSubscription(status, ends);
  expect(billingStatus).toBe(expected);
  expect(calculateIsMember({ billingStatus, memberPriceId: 301, isFleetPayPerWash: false })).toBe(isMember);
  expect(calculateIsMember({ billingStatus, memberPriceId: null, isFleetPayPerWash: false })).toBe(false);
  expect(calculateIsMember({ billingStatus, memberPriceId: 301, isFleetPayPerWash: true })).toBe(false);
});
