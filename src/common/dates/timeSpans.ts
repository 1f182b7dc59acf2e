import { serverNow } from './serverNow';

export function getDaysInMilliseconds(days: number): number {
  return days * DAY;
}

export function getWeeksInMilliseconds(weeks: number): number {
  return weeks * 7 * DAY;
}

/** Years of 365 days. */
export function getYearsInMilliseconds(years: number): number {
  return years * 365 * DAY;
}

/** Whole days until now; below 0 for a moment to come. */
export function getDaysSince(date: Date): number {
  return getUnitsSince(date, DAY);
}

export function getHoursSince(date: Date): number {
  return getUnitsSince(date, HOUR);
}

export function getMinutesSince(date: Date): number {
  return getUnitsSince(date, MINUTE);
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

function getUnitsSince(date: Date, unit: number) {
  return Math.floor((serverNow() - date.getTime()) / unit);
}
