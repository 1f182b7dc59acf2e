import { readLocalDate, toLocalText } from './localDateText';

const base = new Date(2024, 0, 31, 14, 5);

test.each([
  ['date', '2024-01-31', '2024-02-29', new Date(2024, 1, 29, 14, 5)],
  ['time', '14:05', '00:30', new Date(2024, 0, 31, 0, 30)],
] as const)('a %s is written and read by the local clock, and leaves the rest as it was', (mode, text, typed, read) => {
  expect(toLocalText(base, mode)).toBe(text);
  expect(readLocalDate(typed, mode, base)).toEqual(read);
  expect(readLocalDate('', mode, base)).toBeUndefined();
});
