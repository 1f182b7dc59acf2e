/** A moment; a text is one in ISO 8601, as the server sends it. */
export type DateInput = Date | number | string;

/** A text without a time is that day where the device is. `Date` itself would begin it in Greenwich: a day early in America. */
export function toDate(date: DateInput): Date {
  const isDay = typeof date === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(date);
  return new Date(isDay ? `${date}T00:00` : date);
}
