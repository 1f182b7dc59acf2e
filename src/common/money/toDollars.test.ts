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
