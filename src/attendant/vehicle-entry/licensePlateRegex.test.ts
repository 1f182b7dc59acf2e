import { licensePlateRegex } from './licensePlateRegex';

test.each([
  ['ABC1234', true],
  ['ABC-123', true],
  ['ABC 1234', true],
  ['Alaska', true],
  ['ALASKA', false],
  ['XALASKA', false],
  ['AB-1234', false],
  ['ABC--123', false],
  ['ABCD1234', false],
])('whether "%s" is taken for a plate: %s', (text, isPlate) => expect(licensePlateRegex.test(text)).toBe(isPlate));
