/** A date of the server as MM/DD/YYYY. A text that is no date comes back as it is. */
export function formatExpirationDateMMDDYYYY(date: string): string {
  // A bare calendar date would be read as midnight in UTC, which is still the day before in America.
  const calendarDate = /^(\d{4})-(\d{2})-(\d{2})$/.exec(date);
  if (calendarDate) {
    const [, year, month, day] = calendarDate;
    return `${month}/${day}/${year}`;
  }

  const moment = new Date(date);
  if (Number.isNaN(moment.getTime())) return date;
  return [twoDigits(moment.getMonth() + 1), twoDigits(moment.getDate()), moment.getFullYear()].join('/');
}

function twoDigits(value: number) {
  return String(value).padStart(2, '0');
}
