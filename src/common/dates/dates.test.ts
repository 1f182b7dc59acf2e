/** @jest-environment ./test/americanEnvironment.js */
import {
  toDisplayDate,
  toDisplayDateAndTime,
  toMonthDate,
  toMonthOrdinalDay,
  toMonthOrdinalDayYear,
  toShortMonthYear,
  toShortWeekdayMonthDay,
  toShortWeekdayMonthDayYear,
} from './displayDates';
import { formatExpirationDateMMDDYYYY } from './formatExpirationDateMMDDYYYY';
import { getIsDateBefore } from './getIsDateBefore';
import { getTimezoneOffsetFromLongitude } from './getTimezoneOffsetFromLongitude';
import { generateLast30DaysAsSelectOptions } from './recentDays';
import { getMinutesBetweenDates } from './timeBetweenDates';
import { getDaysSince, getHoursSince, getMinutesSince } from './timeSpans';
import { convertUTCSecondsToDate, unixToUtc } from './unixTime';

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

test.each([
  [0, 5, '12:05 am'],
  [9, 5, '9:05 am'],
  [12, 59, '12:59 pm'],
  [23, 0, '11:00 pm'],
])('%d:%d on the seventh of March', (hour, minute, time) => {
  const moment = new Date(2024, 2, 7, hour, minute);

  expect(toDisplayDateAndTime(moment)).toBe(`3/7/2024 ${time}`);
  expect(toDisplayDate(moment.toISOString())).toBe('3/7/2024');
  expect(toMonthDate(moment.getTime())).toBe('3/7');
  expect(toShortWeekdayMonthDay(moment)).toBe('Thu, Mar 7');
  expect(toShortWeekdayMonthDayYear(moment)).toBe('Thu, Mar 7, 2024');
});

test.each([
  [new Date(2025, 2, 3), 'March 3rd'],
  [new Date(2025, 0, 1), 'January 1st'],
  [new Date(2025, 7, 12), 'August 12th'],
  [new Date(2025, 11, 22), 'December 22nd'],
  [new Date(2025, 4, 30), 'May 30th'],
])('%s is %s', (date, text) => {
  expect(toMonthOrdinalDay(date)).toBe(text);
  expect(toMonthOrdinalDayYear(date)).toBe(`${text.replace(' ', ', ')} 2025`);
  expect(toShortMonthYear(date)).toBe(`${text.slice(0, 3)} 2025`);
});

test('a date without a time is that day in America too', () => {
  expect(toDisplayDate('2026-03-01')).toBe('3/1/2026');
  expect(toMonthOrdinalDay('2026-03-01')).toBe('March 1st');
  expect(toDisplayDate('2026-03-01T03:00:00Z')).toBe('2/28/2026');
});

describe('at half past midnight after the clocks went forward', () => {
  const now = new Date(2024, 2, 11, 0, 30);
  beforeEach(() => jest.useFakeTimers({ now }));
  afterEach(() => jest.useRealTimers());

  test('the last thirty days each begin at their own midnight', () => {
    const days = generateLast30DaysAsSelectOptions();

    expect(days.map(({ label }) => label).slice(0, 3)).toEqual(['Today', 'Yesterday', 'Sat, Mar 9']);
    expect(days).toHaveLength(30);
    expect(days.map(({ value }) => new Date(value).getTime())).toEqual(
      days.map((_, daysAgo) => new Date(2024, 2, 11 - daysAgo).getTime()),
    );
  });

  test.each([
    ['a minute less than thirty days ahead', new Date(2024, 3, 10, 0, 29), true],
    ['thirty days ahead', new Date(2024, 3, 10, 0, 30), false],
    ['long ago', '2020-01-01T00:00:00Z', true],
    ['never', null, false],
  ])('whether what ends %s ends soon', (_, date, isSoon) => expect(getIsDateBefore(date)).toBe(isSoon));

  test.each([
    [36 * 60 * 60, 1, 36, 2160],
    [59, 0, 0, 0],
    [-1, -1, -1, -1],
  ])('%d seconds ago', (seconds, days, hours, minutes) => {
    const moment = new Date(now.getTime() - seconds * 1000);
    expect([getDaysSince(moment), getHoursSince(moment), getMinutesSince(moment)]).toEqual([days, hours, minutes]);
  });
});

test('the payment provider writes 0 for a time that never came', () => {
  expect(unixToUtc(0)).toEqual(new Date(0));
  expect(convertUTCSecondsToDate(0)).toBeUndefined();
  expect(convertUTCSecondsToDate(1.5)).toEqual(new Date(1500));
});
