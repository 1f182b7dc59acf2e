import { apiCentsToDollars, dollarsToApiCents, getHasVariance } from './cashAmounts';
import {
  convertDenominationCountsToApiDenominations,
  convertDenominationsToDoubleCount,
  convertDoubleDenominationCountToDenominations,
  readCounts,
} from './countRecords';
import { getCentsFromDenominationCounts, getDefaultDenominationCounts } from './denominationCounts';

/** How requests name the pieces, and what each is worth. */
const FIELDS = {
  oneDollarBillCount: 100,
  fiveDollarBillCount: 500,
  tenDollarBillCount: 1000,
  twentyDollarBillCount: 2000,
  fiftyDollarBillCount: 5000,
  hundredDollarBillCount: 10000,
  quarterCount: 25,
  dimeCount: 10,
  nickelCount: 5,
  pennyCount: 1,
};

test('each bill and coin is sent under its own name, and those that are missing as none', () => {
  const counts = getDefaultDenominationCounts(true).map(({ denomination }) => ({ denomination, count: denomination }));
  expect(convertDenominationCountsToApiDenominations(counts)).toEqual(FIELDS);
  expect(convertDenominationCountsToApiDenominations([{ denomination: 2000, count: 3 }])).toEqual({
    ...Object.fromEntries(Object.keys(FIELDS).map(field => [field, 0])),
    twentyDollarBillCount: 3,
  });
});

test('counts side by side come out of a record, and go back into one as their sum', () => {
  const rows = convertDenominationsToDoubleCount({ fiveDollarBillCount: 2, dimeCount: 7 });
  expect(rows.map(({ denomination }) => denomination)).toEqual([100, 500, 1000, 2000, 5000, 10000, 25, 10, 5, 1]);
  const added = rows.map(row => (row.denomination === 500 ? { ...row, secondAmount: 3 } : row));
  expect(convertDoubleDenominationCountToDenominations(added)).toMatchObject({ fiveDollarBillCount: 5, dimeCount: 7 });
});

test('what the server stores of a drawer is worth what it says', () => {
  const stored = { one_dollar_bill_count: 3, coin_quarter_count: 2, coin_penny_count: 4, ten_dollar_bill_count: null };
  expect(getCentsFromDenominationCounts(readCounts(stored, 'stored'))).toBe(354);
});

test.each([
  ['the same', 100, 100, false],
  ['a cent more', 100, 100.01, true],
  ['sums that computers write differently', 0.3, 0.1 + 0.2, false],
])('%s', (_, expected, counted, hasVariance) => expect(getHasVariance(expected, counted)).toBe(hasVariance));

test('cents survive being shown as dollars', () => {
  for (const cents of [1, 29, 1999, 12345]) expect(dollarsToApiCents(apiCentsToDollars(cents))).toBe(cents);
});
