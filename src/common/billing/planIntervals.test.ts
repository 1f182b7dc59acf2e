import { EPlanIntervalId } from './EPlanIntervalId';
import { EStripeIntervalId } from './EStripeIntervalId';
import { getPlanIntervalData } from './getPlanIntervalData';
import { getPlanIntervalIdFromStripeInterval } from './getPlanIntervalIdFromStripeInterval';

test.each([
  ['WEEK', 4, EPlanIntervalId.FourWeeks],
  ['WEEK', 2, EPlanIntervalId.FourWeeks],
  ['WEEK', 26, EPlanIntervalId.TwentySixWeeks],
  ['WEEK', 52, EPlanIntervalId.FiftyTwoWeeks],
  ['MONTH', 6, EPlanIntervalId.SixMonths],
  ['MONTH', 3, EPlanIntervalId.OneMonth],
  ['YEAR', 2, EPlanIntervalId.OneYear],
  ['YEAR', 0, EPlanIntervalId.OneMonth],
  ['DAY', 1, EPlanIntervalId.OneMonth],
  ['week', 26, EPlanIntervalId.OneMonth],
  [undefined, 1, EPlanIntervalId.OneMonth],
])('a price of %s x %s is sold as plan interval %s', (type, count, planInterval) =>
  expect(getPlanIntervalIdFromStripeInterval(type, count)).toBe(planInterval),
);

test('a plan interval that does not exist is refused by its id', () => {
  expect(getPlanIntervalData(5)).toEqual({ intervalId: EStripeIntervalId.Week, intervalCount: 26 });
  expect(() => getPlanIntervalData(7 as EPlanIntervalId)).toThrow('Invalid plan interval ID: 7');
});
