import { toRfidNumber } from './toRfidNumber';

test.each([
  ['$A 12345678901', '12345+678901'],
  ['$a 12345678901', '12345+678901'],
  ['$A 1234567890', undefined],
  ['$A12345678901', undefined],
  ['1234', '1234'],
  ['123456789012', '123456789012'],
  ['1234567890123', undefined],
  ['AB12CD34', 'AB12CD34'],
  ['ab12cd34', undefined],
])('the bar code "%s" is that of the tag %s', (text, number) => expect(toRfidNumber(text)).toBe(number));
