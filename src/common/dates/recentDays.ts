import { toShortWeekdayMonthDay } from './displayDates';
import { type DateInput, toDate } from './toDate';

/** The midnight that begins the day on this device. */
export function startOfDayLocal(date: DateInput): Date {
  const start = toDate(date);
  start.setHours(0, 0, 0, 0);
  return start;
}

/** The last 30 days, today first; a day's value is the moment at which it began. */
export function generateLast30DaysAsSelectOptions(): { label: string; value: string }[] {
  const today = startOfDayLocal(Date.now());
  return Array.from({ length: 30 }, (_, daysAgo) => {
    // Counted on the calendar: the day of a change to or from daylight-saving time isn't 24 hours long.
    const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() - daysAgo);
    return { label: NAMED_DAYS[daysAgo] ?? toShortWeekdayMonthDay(day), value: day.toISOString() };
  });
}

const NAMED_DAYS = ['Today', 'Yesterday'];
