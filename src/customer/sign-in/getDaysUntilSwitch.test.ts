import { getDaysUntilSwitch } from './getDaysUntilSwitch';

const NOW = Date.parse('2026-06-30T12:00:00Z');

test.each([
  ['20 days ago', '2026-06-10T12:00:00Z', 10],
  ['29.5 days ago', '2026-06-01T00:00:00Z', 1],
  ['30 days ago', '2026-05-31T12:00:00Z', 0],
  ['by a clock that is ahead', '2026-06-30T12:05:00Z', 30],
  ['nobody knows when', '', 0],
])('registered %s', (_, date, days) => expect(getDaysUntilSwitch(date, NOW)).toBe(days));
