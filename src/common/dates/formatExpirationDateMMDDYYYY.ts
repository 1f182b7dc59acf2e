import { toDate } from './toDate';

/** A date of the server as MM/DD/YYYY. A text that is no date comes back as it is. */
export function formatExpirationDateMMDDYYYY(date: string): string {
  const moment = toDate(date);
  if (Number.isNaN(moment.getTime())) return date;
  return [twoDigits(moment.getMonth() + 1), twoDigits(moment.getDate()), moment.getFullYear()].join('/');
}

function twoDigits(value: number) {
  return String(value).padStart(2, '0');
}
