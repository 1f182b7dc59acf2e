import { exceedsCashbox } from './kioskBills';

test.each([
  ['bills that the machine could not tell may be any', { 1: 5, 0: 2 }, 7, false],
  ['but not more than there are', { 1: 5, 0: 2 }, 8, true],
  ['others can not take the place of missing ones', { 1: 5, 5: 5 }, 6, true],
])('%s', (_, cashbox, ones, isTooMuch) =>
  expect(exceedsCashbox([{ denomination: 100, count: ones }], cashbox)).toBe(isTooMuch),
);
