/** 17 characters, of which the ninth is a check digit and the last five are a serial number. */
export const VIN_REGEX_STRING = '^[A-Z\\d]{8}[\\dX][A-Z\\d]{3}\\d{5}$';
export const VIN_REGEX = new RegExp(VIN_REGEX_STRING);

/** No VIN has the letters I, O and Q, but a camera may read them in one. */
export const STRICT_VIN_REGEX_STRING = '^[A-HJ-NPR-Z\\d]{8}[\\dX][A-HJ-NPR-Z\\d]{3}\\d{5}$';

/** The ways in which a VIN may be printed in pieces, whole first. */
export const vinRegExpArray = [
  [VIN_REGEX_STRING],
  ['\\b[A-Z\\d]{8}\\b', '\\b[\\dX][A-Z\\d]{3}\\d{5}\\b'],
  ['\\b[\\dX][A-Z\\d]{3}\\d{5}[\\dX]\\b', '\\b[A-Z\\d]{3}\\d{5}\\b'],
  ['\\b[A-Z\\d]{3}\\b', '\\b[A-Z\\d]{3}\\b', '\\b[A-Z\\d]{2}[\\dX][A-Z\\d]{3}\\d{5}\\b'],
];

/** What to mend in a VIN read by a camera, in this order. */
export const vinRegexReplacement = [
  { replaceRegex: { pattern: 'I', flags: 'g' }, replaceValue: '1' },
  { replaceRegex: { pattern: 'O', flags: 'g' }, replaceValue: '0' },
];
