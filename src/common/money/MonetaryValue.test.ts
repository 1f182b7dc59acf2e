import { EMonetaryType, MonetaryValue } from './MonetaryValue';

const { Dollars, Cents } = EMonetaryType;

test.each([
  [Dollars, 19.99, 19.99, 1999],
  [Dollars, 0.29, 0.29, 29],
  [Dollars, 1.005, 1.005, 100],
  [Cents, 150, 1.5, 150],
  [Cents, 2.5, 0.025, 3],
  [Cents, -2.5, -0.025, -2],
])('%s %d are %d dollars or %d whole cents', (type, value, dollars, cents) => {
  expect(MonetaryValue.getDollars({ type, value })).toBe(dollars);
  expect(MonetaryValue.getCents({ type, value })).toBe(cents);
});

test.each([
  ['a part of a cent', () => MonetaryValue.fromCents(12.5), 'Monetary value cents (12.5) must be an integer.'],
  ['no number of cents', () => MonetaryValue.fromCents(Number.NaN), 'Monetary value number (NaN) is not valid.'],
  ['endless dollars', () => MonetaryValue.fromDollars(1 / 0), 'Monetary value number (Infinity) is not valid.'],
  [
    'a unit in other letters',
    () => MonetaryValue.getCents({ type: 'cents' as EMonetaryType, value: 1 }),
    'Monetary value type (cents) was not recognized.',
  ],
  [
    'no number in no unit',
    () => MonetaryValue.getDollars({ type: 'cents' as EMonetaryType, value: Number.NaN }),
    'Monetary value number (NaN) is not valid.',
  ],
])('%s is refused', (_, attempt, message) => expect(attempt).toThrow(message));
