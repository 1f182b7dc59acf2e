/** The parts as they are typed. */
export interface Birthday {
  birthdate_month: string;
  birthdate_day: string;
  birthdate_year: string;
}

export type BirthdayPart = keyof Birthday;

/** A birthday may be left out, but not be half given. */
export function isValidBirthdayPart(part: BirthdayPart, birthday: Partial<Birthday>, today = new Date()) {
  const text = birthday[part];
  if (!text) return !isBirthdayBegun(birthday);

  const [least, most] = getLimits(birthday, today)[part];
  return /^\d+$/.test(text) && Number(text) >= least && Number(text) <= most;
}

export function isBirthdayBegun({ birthdate_month, birthdate_day, birthdate_year }: Partial<Birthday>) {
  return Boolean(birthdate_month || birthdate_day || birthdate_year);
}

/** Midnight on this device, as the server stores it. */
export function toBirthdate(birthday: Birthday) {
  if (!isBirthdayBegun(birthday)) return null;
  const { birthdate_year, birthdate_month, birthdate_day } = birthday;
  return new Date(Number(birthdate_year), Number(birthdate_month) - 1, Number(birthdate_day)).toISOString();
}

export function toBirthday(birthdate?: string | null): Birthday {
  if (!birthdate) return { birthdate_month: '', birthdate_day: '', birthdate_year: '' };

  // A date without a time is the same day everywhere.
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})(?:T00:00:00(?:\.0+)?Z)?$/.exec(birthdate) ?? [];
  const date = year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(birthdate);
  return {
    birthdate_month: String(date.getMonth() + 1),
    birthdate_day: String(date.getDate()),
    birthdate_year: String(date.getFullYear()),
  };
}

function getLimits({ birthdate_month, birthdate_year }: Partial<Birthday>, today: Date) {
  const thisYear = today.getFullYear();
  // Day 0 is the last one of the month before.
  const daysInMonth = new Date(
    Number(birthdate_year || Number.NaN),
    Number(birthdate_month || Number.NaN),
    0,
  ).getDate();

  return {
    birthdate_month: [1, 12],
    birthdate_day: [1, daysInMonth || Number.POSITIVE_INFINITY],
    birthdate_year: [thisYear - 110, thisYear],
  } satisfies Record<BirthdayPart, [number, number]>;
}
