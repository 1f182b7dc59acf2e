import { isOpenAt } from './isOpenAt';

const day = { wednesday_open_time: '07:00:00', wednesday_close_time: '20:30:00' };
const night = { wednesday_open_time: '18:00:00', wednesday_close_time: '02:00:00' };
const eve = { tuesday_open_time: '18:00:00', tuesday_close_time: '02:00:00' };

test.each([
  ['between opening and closing', '12:00:00', day, true],
  ['in the second of the opening', '07:00:00', day, false],
  ['in the second of the closing', '20:30:00', day, false],
  ['late, where it closes after midnight', '23:00:00', night, true],
  ['early, where it opens in the evening', '01:59:59', night, false],
  ['early, where the day before ends after midnight', '01:59:59', { ...day, ...eve }, true],
  ['when the day before has ended', '02:00:00', { ...day, ...eve }, false],
  ['by day, where it opens at night', '12:00:00', night, false],
  ['where both times are the same', '12:00:00', { wednesday_open_time: '07:00', wednesday_close_time: '07:00' }, false],
  ['where the day has no hours', '03:00:00', { thursday_open_time: '07:00:00', thursday_close_time: '08:00:00' }, true],
  ['where one of the times is missing', '03:00:00', { ...day, wednesday_close_time: null }, true],
])('%s', (_, time, hours, isOpen) => expect(isOpenAt(new Date(`2026-07-01T${time}`), hours)).toBe(isOpen));
