import { formatNumber } from './formatNumber';

test.each([
  [undefined, '0'],
  [Number('none'), '0'],
  [-0, '0'],
  [999, '999'],
  [1234567, '1,234,567'],
  [-1234, '-1,234'],
])('%s is written %s', (value, text) => expect(formatNumber(value)).toBe(text));
