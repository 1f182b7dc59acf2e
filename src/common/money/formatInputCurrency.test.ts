import { formatInputCurrency } from './formatInputCurrency';

test.each([
  ['letters and signs go', '$1a2', '1', '12'],
  ['a third decimal is refused', '5.555', '5.55', '5.55'],
  ['a second point is refused', '5..', '5.', '5.'],
  ['a lone point starts an amount', '.', '', '0.'],
  ['the field can be emptied', '', '5', ''],
])('%s', (_, text, previous, kept) => expect(formatInputCurrency(text, previous)).toBe(kept));
