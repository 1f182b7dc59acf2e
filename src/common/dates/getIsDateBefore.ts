import { type DateInput, toDate } from './toDate';

/** Whether the moment comes within so many days from now on the device's calendar, or has passed. */
export function getIsDateBefore(date: DateInput | null | undefined, days = 30): boolean {
  if (!date) return false;
  const limit = new Date();
  limit.setDate(limit.getDate() + days);
  return toDate(date) < limit;
}
