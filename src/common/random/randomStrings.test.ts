import {
  generateRandomAlphaNumeric,
  generateRandomAlphaNumericUpperFiltered,
  generateRandomAlphaUpper,
} from './randomStrings';

test.each([
  [generateRandomAlphaUpper, 24],
  [generateRandomAlphaNumeric, 62],
  [generateRandomAlphaNumericUpperFiltered, 32],
])('%p draws from all its characters', (generate, size) => expect(new Set(generate(5000)).size).toBe(size));

test('a code to be read aloud has no characters that are easily mixed up', () => {
  expect(generateRandomAlphaNumericUpperFiltered(5000)).not.toMatch(/[O0I1]/);
});
