/** @jest-environment ./test/americanEnvironment.js */
import { getPauseDurationOptions, getPauseIntervalDate, getPauseSubscriptionComment } from './pauseDates';

const on = (year: number, month: number, day: number) => new Date(year, month - 1, day, 12).getTime() / 1000;

test.each<[string, number, string, number, string[]]>([
  ['a monthly plan', 3, 'month', 1, ['1 month', '2 months', '3 months']],
  ['a plan of three months', 12, 'month', 3, ['3 months', '6 months', '9 months', '12 months']],
  ['a plan of three months within five', 5, 'month', 3, ['3 months']],
  ['a yearly plan', 12, 'year', 1, ['1 year']],
  ['a yearly plan within half a year', 6, 'year', 1, []],
  ['a weekly plan within a month', 1, 'week', 1, ['1 week', '2 weeks', '3 weeks', '4 weeks']],
  ['no pause at all', 0, 'month', 1, []],
])('how long %s can be paused', (_, limit, interval, count, expected) => {
  const options = getPauseDurationOptions(on(2025, 5, 1), limit, interval, count);
  expect(options).toEqual(expected.map((label, index) => ({ label, value: index + 1 })));
});

test('a yearly plan can be paused also where the clocks change on the day of its end', () => {
  expect(getPauseDurationOptions(on(2025, 3, 8), 12, 'year', 1)).toHaveLength(1);
});

test.each<[string, number, number, string, string]>([
  ['two months', on(2025, 5, 1), 2, 'month', '7/1/2025'],
  ['a month without that day', on(2025, 1, 31), 1, 'month', '2/28/2025'],
  ['the month after it', on(2025, 1, 31), 2, 'month', '3/31/2025'],
  ['a year from a leap day', on(2024, 2, 29), 1, 'year', '2/28/2025'],
  ['weeks', on(2025, 12, 30), 2, 'week', '1/13/2026'],
  ['days', on(2025, 3, 8), 2, 'day', '3/10/2025'],
])('billing resumes after %s', (_, start, cycles, interval, expected) => {
  expect(getPauseIntervalDate(start, cycles, interval, 1)).toBe(expected);
});

test('staff read when a pause begins and ends', () => {
  expect(getPauseSubscriptionComment(2, on(2025, 5, 1), 'month', 1)).toBe(
    'Customer scheduled a pause through the mobile app today for 2 billing cycles. The subscription will pause on 5/1/2025 and re-activate on 7/1/2025.',
  );
  expect(getPauseSubscriptionComment(1, on(2025, 5, 1), 'month', 1)).toContain('for 1 billing cycle.');
});
