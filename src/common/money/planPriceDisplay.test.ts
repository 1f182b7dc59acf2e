import { EIntervalType } from '@/common/billing/EIntervalType';
import { EPlanSignUpPriceToDisplay, getPlanPriceDisplay, getShortestTermPrice } from './planPriceDisplay';

const { NONE, DAY, MONTH, YEAR } = EIntervalType;
const { LowestPriceAvailablePerShortestTerm, ShortestTermPrice } = EPlanSignUpPriceToDisplay;

const price = (amount?: number, interval_type?: EIntervalType, interval_count?: number, firstTier?: number) => ({
  amount,
  interval_type,
  interval_count,
  metadata: { Tiers: firstTier === undefined ? [] : [{ AmountPerUnit: firstTier }] },
});

const MONTHLY = price(2999, MONTH, 1);
const QUARTERLY = price(7999, MONTH, 3);
const YEARLY = price(1999, YEAR, 1);

test.each([
  ['one price', [MONTHLY], '$29.99/mo', '$29.99/mo'],
  ['several prices', [QUARTERLY, MONTHLY, YEARLY], 'As low as $19.99/yr', '$29.99/mo'],
  ['a price without a term', [price(1999)], '$19.99/mo', '$19.99/mo'],
  ['a price without an amount beside it', [YEARLY, price()], 'As low as $19.99/yr', undefined],
  ['an amount in the first tier only', [price(undefined, MONTH, 1, 2499)], undefined, '$24.99/mo'],
  ['no prices', [], undefined, undefined],
])('the headline of a plan with %s', (_, prices, lowest, shortest) => {
  expect(getPlanPriceDisplay(prices)).toBe(lowest);
  expect(getPlanPriceDisplay(prices, LowestPriceAvailablePerShortestTerm)).toBe(lowest);
  expect(getPlanPriceDisplay(prices, ShortestTermPrice)).toBe(shortest);
});

test('the shortest term is the first of equally long ones, and never one of unknown length', () => {
  const thirtyDays = price(100, DAY, 30);
  expect(getShortestTermPrice([MONTHLY, thirtyDays])).toBe(MONTHLY);
  expect(getShortestTermPrice([thirtyDays, MONTHLY])).toBe(thirtyDays);
  expect(getShortestTermPrice([price(100, NONE)])).toBeUndefined();
});
