import { formatInputCurrency } from './formatInputCurrency';

test.each([
  ['letters and signs go', '$1a2', '1', '12'],
  ['a third decimal is refused', '5.555', '5.55', '5.55'],
  ['a second point is refused', '5..', '5.', '5.'],
  ['a lone point starts an amount', '.', '', '0.'],
  ['the comma of a number pad is the point', '2,', '2', '2.'],
  ['a comma that comes with what follows it is, too', '2,5', '2', '2.5'],
  ['a third decimal is refused also after a comma', '2,555', '2.55', '2.55'],
  ['a comma between thousands goes', '1,234.50', '', '1234.50'],
  ['a comma that may be either is refused', '1,234', '', ''],
  ['an amount written the other way round is refused', '1.234,50', '', ''],
  ['the field can be emptied', '', '5', ''],
])('%s', (_, text, previous, kept) => expect(formatInputCurrency(text, previous)).toBe(kept));
