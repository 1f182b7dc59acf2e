import { ESubscriptionStatus } from './ESubscriptionStatus';
import { calculateIsActiveSubscription, calculateSubscriptionStatus } from './subscriptionStatus';

test.each([
  ['active', ESubscriptionStatus.Active, true],
  ['trialing', ESubscriptionStatus.Other, true],
  ['past_due', ESubscriptionStatus.Overdue, true],
  ['incomplete', ESubscriptionStatus.Overdue, true],
  ['unpaid', ESubscriptionStatus.Overdue, true],
  ['a status of next year', ESubscriptionStatus.Other, true],
  ['canceled', ESubscriptionStatus.Canceled, false],
  ['incomplete_expired', ESubscriptionStatus.Canceled, false],
  ['', ESubscriptionStatus.None, false],
])('a membership that is "%s" has the status "%s" and counts: %s', (status, platformStatus, counts) => {
  expect(calculateSubscriptionStatus({ status })).toBe(platformStatus);
  expect(calculateIsActiveSubscription({ status })).toBe(counts);
});
