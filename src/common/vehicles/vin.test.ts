import { STRICT_VIN_REGEX_STRING, VIN_REGEX, vinRegexReplacement } from './vin';

const strict = new RegExp(STRICT_VIN_REGEX_STRING);

test.each([
  ['1ABCD23EX4FG56789', true, true],
  ['1ABCD23EX4FO56789', true, false],
  ['1ABCD23EX4FG5678A', false, false],
  ['1abcd23ex4fg56789', false, false],
  ['1ABCD23EA4FG56789', false, false],
  ['1ABCD23EX4FG567890', false, false],
])('%s looks like a VIN: %s, and is one: %s', (vin, loose, valid) => {
  expect(VIN_REGEX.test(vin)).toBe(loose);
  expect(strict.test(vin)).toBe(valid);
});

test('letters that a camera mistook for digits are mended everywhere', () => {
  const mended = vinRegexReplacement.reduce(
    (vin, { replaceRegex, replaceValue }) =>
      vin.replace(new RegExp(replaceRegex.pattern, replaceRegex.flags), replaceValue),
    'IABCD23EX4FOO67I9',
  );
  expect(mended).toBe('1ABCD23EX4F006719');
  expect(mended).toMatch(strict);
});
