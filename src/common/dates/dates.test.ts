import { formatExpirationDateMMDDYYYY } from './formatExpirationDateMMDDYYYY';
import { getTimezoneOffsetFromLongitude } from './getTimezoneOffsetFromLongitude';
import { getMinutesBetweenDates } from './timeBetweenDates';

test.each([
  ['2026-07-24T10:45:00Z', 45],
  ['2026-07-24T10:44:59Z', 44],
])('from ten o’clock to %s it is %d minutes', (later, minutes) =>
  expect(getMinutesBetweenDates(new Date(later), new Date('2026-07-24T10:00:00Z'))).toBe(minutes),
);

test.each([
  ['a calendar date, whatever the time zone', '2026-03-01', '03/01/2026'],
  ['a moment, on the day of this device', new Date(2026, 10, 9, 23, 59).toISOString(), '11/09/2026'],
  ['a text that is no date', 'soon', 'soon'],
])('an expiration date is written from %s', (_, date, text) => expect(formatExpirationDateMMDDYYYY(date)).toBe(text));

test.each([
  ['UTC-05:00', 300, -5],
  ['UTC+05:30', -330, 6],
  ['UTC-03:30', 210, -3],
  ['UTC', 0, 0],
])('a device at %s', (_, minutesToUtc, hours) => {
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(minutesToUtc);

  expect(getTimezoneOffsetFromLongitude(-75)).toBe(hours);
  offset.mockRestore();
});
