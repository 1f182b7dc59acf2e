import { getCustomLicensePlateNumberLengthRegex, licensePlateNumberAllowedCharsRegex } from './licensePlate';

test.each([
  ['A', undefined, undefined, false],
  ['AB', undefined, undefined, true],
  ['ABCDEFGH', null, null, true],
  ['ABCDEFGHI', undefined, undefined, false],
  ['A', 1, 10, true],
  ['ABCDEFGHIJ', 1, 10, true],
  ['ABCDEFGHIJK', 1, 10, false],
  ['ABCDEFGHI', 1, undefined, false],
])('the plate %s is of a length between %s and %s: %s', (plate, min, max, fits) =>
  expect(getCustomLicensePlateNumberLengthRegex(min, max).test(plate)).toBe(fits),
);

test.each([
  ['AB&12', true],
  ['ab12', true],
  ['AB-12', false],
  ['AB 12', false],
  ['AB12\n', false],
])('the plate %j has allowed characters only: %s', (plate, allowed) =>
  expect(licensePlateNumberAllowedCharsRegex.test(plate)).toBe(allowed),
);
