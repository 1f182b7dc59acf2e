// For codes and names that only have to differ. Math.random can be foretold: never make a secret of these.

/** Capitals without those that are easily misread, unless all are wanted. */
export function generateRandomAlphaUpper(length: number, includeConfusable = false): string {
  return randomString(includeConfusable ? UPPER : withoutConfusable(UPPER), length);
}

export function generateRandomAlpha(length: number): string {
  return randomString(LOWER, length);
}

export function generateRandomNumeric(length: number): string {
  return randomString(DIGITS, length);
}

export function generateRandomAlphaNumeric(length: number): string {
  return randomString(UPPER + LOWER + DIGITS, length);
}

export function generateRandomAlphaNumericUpper(length: number): string {
  return randomString(UPPER + DIGITS, length);
}

export function generateRandomAlphaNumericLower(length: number): string {
  return randomString(LOWER + DIGITS, length);
}

export function generateRandomAlphaNumericUpperFiltered(length: number): string {
  return randomString(withoutConfusable(UPPER + DIGITS), length);
}

/** A whole number from 0 up to the count, exclusive. */
export function getRandomIndex(count: number): number {
  return Math.floor(Math.random() * count);
}

const UPPER = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';
const LOWER = 'abcdefghijklmnopqrstuvwxyz';
const DIGITS = '0123456789';

function withoutConfusable(alphabet: string) {
  return alphabet.replace(/[Oo0Il1]/g, '');
}

function randomString(alphabet: string, length: number) {
  let text = '';
  while (text.length < length) text += alphabet.charAt(getRandomIndex(alphabet.length));
  return text;
}
