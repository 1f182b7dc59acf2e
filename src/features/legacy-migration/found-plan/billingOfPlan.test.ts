import { EIntervalType } from '@/common';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import type { ProductPrice } from '@/features/products/Product';
import { useMigrationMembershipBillingCycleAnchor } from './billingOfPlan';

const monthly = { interval_type: EIntervalType.MONTH, interval_count: 1 } as ProductPrice;

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-24T18:00') }));
afterEach(() => jest.useRealTimers());

test.each<[string, Pick<PosPlan, 'next_billing_date' | 'is_prepaid_plan'>, string]>([
  ['is billed on the day it names', { next_billing_date: '2027-01-05' }, '1/5/2027'],
  ['is billed today until the day is over', { next_billing_date: '2026-12-24' }, '12/24/2026'],
  ['is billed today, too, when it was due a month ago', { next_billing_date: '2026-11-24' }, '12/24/2026'],
  ['is billed a term later when its day has passed', { next_billing_date: '2026-12-23' }, '1/23/2027'],
  ['that was prepaid ended when it did', { next_billing_date: '2026-12-20', is_prepaid_plan: true }, '12/20/2026'],
])('an earlier plan %s', (_, plan, day) => {
  const anchor = useMigrationMembershipBillingCycleAnchor({ plan, membershipProductPrice: monthly });
  expect(new Date(anchor ?? 0).toLocaleDateString()).toBe(day);
  // The payment provider begins nothing in the past.
  if (!plan.is_prepaid_plan) expect(anchor).toBeGreaterThan(Date.now());
});
