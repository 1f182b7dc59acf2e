/** The next midnight that begins such a day of the month, later than today. */
export function getNextMonthOnDay(day: number): Date {
  const today = new Date();
  // A short month ends before the 31st: its place is taken by the first days of the month after it.
  return new Date(today.getFullYear(), today.getMonth() + (day <= today.getDate() ? 1 : 0), day);
}
