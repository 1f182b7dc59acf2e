import { type DateInput, toDate } from './toDate';

/** Whether the moment comes later than so many days from now on the device's calendar. */
export function getIsDateAfter(date: DateInput | null | undefined, days: number): boolean {
  if (!date) return false;
  const limit = new Date();
  limit.setDate(limit.getDate() + days);
  return toDate(date) > limit;
}
