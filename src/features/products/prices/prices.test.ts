import { EIntervalType } from '@/common';
import { getMonthlyPrice } from './getMonthlyPrice';
import { getPriceInfo, getPriceInfoForPrice, getPriceInfoForTierPrice, NO_PRICE_INFO } from './getPriceInfo';
import { formatInterval, getDetailedLabel, getSimpleLabel } from './intervalLabels';
import { getPeriodEndLabel, getProratedDueLabel } from './periodLabels';

test.each([
  ['day', 1, 'Daily', 'per day', 'per day', 360000],
  ['WEEK', 2, 'Every 2 Weeks', 'per 2 weeks', '($60.00 x 2 weeks)', 24000],
  ['month', 3, 'Quarterly', 'per 3 months', '($40.00 x 3 months)', 4000],
  ['YEAR', 1, 'Annually', 'per year', '($10.00 x 12 months)', 1000],
  ['NONE', 5, 'One-Time', 'one-time', 'one-time', 0],
])('$120.00 every %s x %d', (interval, count, name, simple, detailed, monthly) => {
  expect(formatInterval(interval, count)).toBe(name);
  expect(getSimpleLabel(interval, count)).toBe(simple);
  expect(getDetailedLabel(12000, interval, count)).toBe(detailed);
  expect(getMonthlyPrice(12000, interval, count)).toBe(monthly);
});

test.each(['none', 'decade', '', undefined])('the interval %p is refused', interval => {
  const message = `Interval (${interval}) was not recognized.`;
  for (const label of [formatInterval, getSimpleLabel]) expect(() => label(interval, 1)).toThrow(message);
  expect(() => getPriceInfo(100, interval, 1)).toThrow(message);
  expect(() => getMonthlyPrice(100, interval, 1)).toThrow(message);
});

test('a price is that of its quantity, and names its unit', () => {
  const monthly = { text: '$39.98', label: 'per month', unitAmount: 1999 };
  const tiered = {
    interval_type: EIntervalType.MONTH,
    interval_count: 1,
    metadata: { Tiers: [{ AmountPerUnit: 2999 }, { AmountPerUnit: 1999 }] },
  };

  expect(getPriceInfoForPrice({ unit_amount: 1999, recurring: { interval: 'month', interval_count: 1 } }, 2)).toEqual(
    monthly,
  );
  expect(getPriceInfoForTierPrice(tiered, 1, 2)).toEqual(monthly);
  expect(getPriceInfoForTierPrice(tiered, 2)).toBe(NO_PRICE_INFO);
  expect(getPriceInfoForPrice({ unit_amount: 1999 })).toBe(NO_PRICE_INFO);
});

const seconds = (month: number, day: number) => new Date(2024, month - 1, day).getTime() / 1000;
const billedUntil = (end?: number, start?: number) => ({
  lines: { data: [{ amount: 0, metadata: {}, period: { end } }] },
  subscription_proration_date: start,
});

test.each([
  ['a part of a period', billedUntil(seconds(4, 1), seconds(3, 7)), 'Due on 4/1/2024', '(3/7 - 4/1)'],
  ['no end of the period', billedUntil(), 'Due next billing cycle', '(prorated for partial period)'],
  ['no lines', { lines: { data: [] } }, 'Due next billing cycle', '(prorated for partial period)'],
  ['no invoice', undefined, 'Due next billing cycle', '(prorated for partial period)'],
])('an invoice with %s', (_, invoice, due, prorated) => {
  expect(getPeriodEndLabel(invoice)).toBe(due);
  expect(getProratedDueLabel(invoice)).toBe(prorated);
});

test('a period that began at no given time is billed from today', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 20, 23, 30) });
  expect(getProratedDueLabel(billedUntil(seconds(4, 1)))).toBe('(3/20 - 4/1)');
  jest.useRealTimers();
});
