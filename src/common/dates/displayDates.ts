import { type DateInput, toDate } from './toDate';

// All texts are in the device's time zone.

/** "3/7/2024", whatever the device's language. */
export function toDisplayDate(date: DateInput): string {
  return `${toMonthDate(date)}/${toDate(date).getFullYear()}`;
}

/** "1:07 pm". */
export function toDisplayTime(date: DateInput): string {
  const moment = toDate(date);
  const hours = moment.getHours();
  const minutes = String(moment.getMinutes()).padStart(2, '0');
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'am' : 'pm'}`;
}

/** "3/7/2024 1:07 pm". */
export function toDisplayDateAndTime(date: DateInput): string {
  return `${toDisplayDate(date)} ${toDisplayTime(date)}`;
}

/** "3/7". */
export function toMonthDate(date: DateInput): string {
  const moment = toDate(date);
  return `${moment.getMonth() + 1}/${moment.getDate()}`;
}

/** "Thu, Mar 7". */
export function toShortWeekdayMonthDay(date: DateInput): string {
  const moment = toDate(date);
  return `${WEEKDAYS[moment.getDay()]}, ${MONTHS[moment.getMonth()]} ${moment.getDate()}`;
}

/** "Thu, Mar 7, 2024". */
export function toShortWeekdayMonthDayYear(date: DateInput): string {
  return `${toShortWeekdayMonthDay(date)}, ${toDate(date).getFullYear()}`;
}

/** "Mar 2024". */
export function toShortMonthYear(date: DateInput): string {
  const moment = toDate(date);
  return `${MONTHS[moment.getMonth()]} ${moment.getFullYear()}`;
}

/** "March 7th". */
export function toMonthOrdinalDay(date: DateInput): string {
  const moment = toDate(date);
  return `${FULL_MONTHS[moment.getMonth()]} ${toOrdinal(moment.getDate())}`;
}

/** "March, 7th 2024". */
export function toMonthOrdinalDayYear(date: DateInput): string {
  const moment = toDate(date);
  return `${FULL_MONTHS[moment.getMonth()]}, ${toOrdinal(moment.getDate())} ${moment.getFullYear()}`;
}

function toOrdinal(day: number) {
  const isTeen = day > 10 && day < 14;
  return `${day}${(!isTeen && ORDINAL_ENDINGS[day % 10]) || 'th'}`;
}

const ORDINAL_ENDINGS = ['th', 'st', 'nd', 'rd'];
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const FULL_MONTHS = [
  ...['January', 'February', 'March', 'April', 'May', 'June'],
  ...['July', 'August', 'September', 'October', 'November', 'December'],
];
