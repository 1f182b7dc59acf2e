import { formatMinutesLeft, getMinutesLeft } from './minutesLeft';

const SECOND = 1000;
const HOUR = 3600 * SECOND;

test.each([
  ['a time that has passed', -5 * SECOND, '0h 0m'],
  ['a minute that has just begun', 61 * SECOND, '0h 2m'],
  ['an hour and a half', 1.5 * HOUR, '1h 30m'],
  ['a whole day', 24 * HOUR, '1d 0h 0m'],
  ['a day but for half a minute', 24 * HOUR - 30 * SECOND, '1d 0h 0m'],
  ['several days', 50 * HOUR, '2d 2h 0m'],
])('%s', (_, milliseconds, text) => expect(formatMinutesLeft(getMinutesLeft(milliseconds, 0))).toBe(text));
