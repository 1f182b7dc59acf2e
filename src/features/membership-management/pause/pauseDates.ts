import { EIntervalType, getDaysInMilliseconds, toDisplayDate, unixToUtc } from '@/common';
import { toIntervalType } from '@/features/products/prices/toIntervalType';

export interface PauseDurationOption {
  label: string;
  /** How many times the membership isn't billed. */
  value: number;
}

/** How long a membership can be paused. A pause begins with the next invoice, whose date is in seconds. */
export function getPauseDurationOptions(
  nextInvoiceDate: number,
  limitInMonths: number,
  interval: string,
  intervalCount: number,
): PauseDurationOption[] {
  const { days } = getIntervalRules(interval);
  const start = unixToUtc(nextInvoiceDate);
  const end = new Date(start);
  end.setMonth(start.getMonth() + limitInMonths);
  // Whole days: with a change of the clocks between them they are an hour more or less.
  const daysToEnd = Math.round((end.getTime() - start.getTime()) / getDaysInMilliseconds(1));
  const limit = days ? daysToEnd / days : limitInMonths;

  return Array.from({ length: Math.max(Math.floor(limit / intervalCount), 0) }, (_, index) => {
    const length = (index + 1) * intervalCount;
    return { value: index + 1, label: `${length} ${interval}${length > 1 ? 's' : ''}` };
  });
}

/** The day on which billing resumes. */
export function getPauseIntervalDate(
  nextInvoiceDate: number,
  cycles: number,
  interval: string,
  intervalCount: number,
): string {
  return toDisplayDate(getIntervalRules(interval).add(unixToUtc(nextInvoiceDate), cycles * intervalCount));
}

/** What staff read in the account's notes about a pause. */
export function getPauseSubscriptionComment(
  cycles: number,
  nextInvoiceDate: number,
  interval: string,
  intervalCount: number,
): string {
  const length = `${cycles} billing cycle${cycles > 1 ? 's' : ''}`;
  const start = toDisplayDate(unixToUtc(nextInvoiceDate));
  const end = getPauseIntervalDate(nextInvoiceDate, cycles, interval, intervalCount);
  return `Customer scheduled a pause through the mobile app today for ${length}. The subscription will pause on ${start} and re-activate on ${end}.`;
}

function getIntervalRules(interval: string) {
  const type = toIntervalType(interval);
  const rules = INTERVAL_RULES[type];
  if (!rules) throw new Error(`Interval type (${type}) was not recognized.`);
  return rules;
}

interface IntervalRules {
  add: (date: Date, count: number) => Date;
  /** How long it counts against the limit. Months are the limit's own unit. */
  days?: number;
}

const INTERVAL_RULES: Partial<Record<EIntervalType, IntervalRules>> = {
  [EIntervalType.DAY]: { add: addDays, days: 1 },
  [EIntervalType.WEEK]: { add: (date, weeks) => addDays(date, weeks * 7), days: 7 },
  [EIntervalType.MONTH]: { add: addMonths },
  [EIntervalType.YEAR]: { add: (date, years) => addMonths(date, years * 12), days: 365 },
};

// In the device's time zone, as all dates of a membership are shown.
function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setDate(date.getDate() + days);
  return moved;
}

function addMonths(date: Date, months: number) {
  const moved = new Date(date);
  moved.setMonth(date.getMonth() + months);
  // A month without that day has run over into the next one: its last day stands in.
  if (moved.getDate() !== date.getDate()) moved.setDate(0);
  return moved;
}
