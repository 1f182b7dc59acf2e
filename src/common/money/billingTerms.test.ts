import { EIntervalType } from '@/common/billing/EIntervalType';
import { EPlanIntervalId } from '@/common/billing/EPlanIntervalId';
import {
  formatInterval,
  formatPaymentTermBreakdownLabel,
  formatPaymentTermLabel,
  formatPricePerPlanInterval,
  getPriceInfo,
  getTermLabel,
} from './billingTerms';

const { NONE, DAY, WEEK, MONTH, YEAR } = EIntervalType;

test.each([
  [DAY, 1, 'Daily', 'per day', '/day'],
  [WEEK, 2, 'Every 2 Weeks', 'per 2 weeks', '/2 wks'],
  [WEEK, 0, 'Every 0 Weeks', 'per week', '/0 wks'],
  [MONTH, 1, 'Monthly', 'per month', '/mo'],
  [MONTH, 2, 'Every 2 Months', 'per 2 months', '/2 mos'],
  [MONTH, 3, 'Quarterly', 'per 3 months', '/3 mos'],
  [MONTH, 6, 'Semi Annually', 'per 6 months', '/6 mos'],
  [MONTH, 12, 'Annually', 'per 12 months', '/12 mos'],
  [YEAR, 1, 'Annually', 'per year', '/yr'],
  [YEAR, 3, 'Every 3 Years', 'per 3 years', '/3 yrs'],
  [NONE, 1, 'Unknown', 'Unknown', 'Unknown'],
])('a term of %s x %d', (type, count, interval, term, suffix) => {
  expect(formatInterval(type, count)).toBe(interval);
  expect(formatPaymentTermLabel(type, count)).toBe(term);
  expect(getTermLabel(type, count)).toBe(suffix);
});

test.each([
  [12000, YEAR, 1, '($10.00 x 12 months)'],
  [10000, YEAR, 1, '($8.33 x 12 months)'],
  [5000, YEAR, 2, '($2.08 x 24 months)'],
  [6000, MONTH, 6, '($10.00 x 6 months)'],
  [5200, WEEK, 52, '($1.00 x 52 weeks)'],
  [999, MONTH, 1, 'per month'],
  [999, NONE, 1, 'Unknown'],
])('%d cents for %s x %d come to %s', (total, type, count, text) =>
  expect(formatPaymentTermBreakdownLabel(total, type, count)).toBe(text),
);

test('a price for several people names their total', () =>
  expect(getPriceInfo(1000, MONTH, 1, 3)).toEqual({ text: '$30.00', label: 'per month', unitAmount: 1000 }));

test.each([
  [EPlanIntervalId.OneMonth, '$29.99 per month'],
  [EPlanIntervalId.TwentySixWeeks, '$29.99 per 26 weeks'],
])('the price of plan interval %d is %s', (planInterval, text) =>
  expect(formatPricePerPlanInterval(2999, planInterval)).toBe(text),
);
