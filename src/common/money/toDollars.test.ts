import { formatCurrency } from './formatCurrency';
import { toDollars } from './toDollars';

test.each([
  [0, '$0.00'],
  [-0, '$0.00'],
  [-1, '-$0.01'],
  [1999, '$19.99'],
  [-150, '-$1.50'],
  [100000000, '$1000000.00'],
  [12.5, '$0.13'],
  [0.5, '$0.01'],
  [1.5, '$0.01'],
])('%d cents are shown as %s', (cents, text) => expect(toDollars(cents)).toBe(text));

test.each<[number, object, string]>([
  [1234.5, {}, '$1,234.50'],
  ['1234.50' as never, {}, '$1,234.50'],
  [29.99, { trimCents: true }, '$30'],
  [-0, {}, '$0.00'],
  [-2.5, {}, '-$2.50'],
])('%s dollars with %p are written as %s', (dollars, options, text) => {
  expect(formatCurrency(dollars, options)).toBe(text);
});
