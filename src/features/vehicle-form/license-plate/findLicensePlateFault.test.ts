import { findLicensePlateFault } from './findLicensePlateFault';

const LENGTH = (minimum: number, maximum: number) =>
  `License plate number must be between ${minimum} and ${maximum} characters`;
const CHARACTERS = 'License plate can only contain letters, numbers, and ampersand';

test.each([
  ['AB&1', undefined, undefined, undefined],
  ['', undefined, undefined, LENGTH(2, 8)],
  ['-', undefined, undefined, LENGTH(2, 8)],
  ['AB-12', undefined, undefined, CHARACTERS],
  ['AB 12', undefined, undefined, CHARACTERS],
  ['AB', 3, 7, LENGTH(3, 7)],
  ['ABCDEFGH', 3, 7, LENGTH(3, 7)],
  // A slip of the tenant's.
  ['ABC', 7, 3, undefined],
])('what is wrong with the plate "%s" where it has %s to %s characters', (plate, min, max, fault) =>
  expect(findLicensePlateFault(plate, { license_plate_char_min: min, license_plate_char_max: max })).toBe(fault),
);
