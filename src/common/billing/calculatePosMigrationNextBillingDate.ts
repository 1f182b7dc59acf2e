import { EIntervalType } from './EIntervalType';
import type { Price } from './Price';

/**
 * When a member taken over from the earlier point-of-sale system is charged next: on the day they
 * expect. A day that has passed moves on by whole terms of the new price until it lies ahead.
 */
export function calculatePosMigrationNextBillingDate(
  legacyNextBillingDate: Date,
  price: Pick<Price, 'interval_type' | 'interval_count'>,
  now = Date.now(),
): Date | undefined {
  if (legacyNextBillingDate.getTime() > now) return legacyNextBillingDate;

  const addIntervals = ADD_INTERVALS[price.interval_type ?? EIntervalType.MONTH];
  const termLength = price.interval_count ?? 1;
  if (!addIntervals || termLength < 1 || Number.isNaN(legacyNextBillingDate.getTime())) return undefined;

  // Always counted from the first date: a member billed on the 31st comes back to it after February.
  let intervals = termLength;
  let next = addIntervals(legacyNextBillingDate, intervals);
  while (next.getTime() <= now) {
    intervals += termLength;
    next = addIntervals(legacyNextBillingDate, intervals);
  }
  return next;
}

const ADD_INTERVALS: Partial<Record<EIntervalType, (date: Date, count: number) => Date>> = {
  [EIntervalType.DAY]: addDays,
  [EIntervalType.WEEK]: (date, weeks) => addDays(date, weeks * 7),
  [EIntervalType.MONTH]: addMonths,
  [EIntervalType.YEAR]: (date, years) => addMonths(date, years * 12),
};

// In UTC, so that the device's time zone and its clock changes do not move a billing date.
function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setUTCDate(date.getUTCDate() + days);
  return moved;
}

function addMonths(date: Date, months: number) {
  const moved = new Date(date);
  moved.setUTCMonth(date.getUTCMonth() + months);
  // A month without that day has run over into the next one: its last day stands in.
  if (moved.getUTCDate() !== date.getUTCDate()) moved.setUTCDate(0);
  return moved;
}
