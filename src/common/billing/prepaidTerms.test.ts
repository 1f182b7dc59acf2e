import { isPrepaidTermPlanChangeRestricted, isPrepaidTermReactivateRestricted } from './prepaidTerms';

test.each([
  ['a term paid at once', 12000, undefined, true, true],
  ['a term given away', 0, undefined, true, true],
  ['a monthly price', null, undefined, false, false],
  ['a prepaid plan of the earlier system', undefined, 'true', true, false],
  ['a mark that is not the exact text', undefined, 'TRUE', false, false],
])('%s', (_, prepaid_price_in_cents, IsMigratedPrepaidPlan, mustEnd, mustStay) => {
  expect(isPrepaidTermReactivateRestricted({ prepaid_price_in_cents }, { IsMigratedPrepaidPlan })).toBe(mustEnd);
  expect(isPrepaidTermPlanChangeRestricted({ prepaid_price_in_cents })).toBe(mustStay);
});
