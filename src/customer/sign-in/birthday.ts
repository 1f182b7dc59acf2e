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

  // A birthday is midnight on some device: never more than half a day from that of the same day in UTC.
  const noon = new Date(Date.parse(birthdate) + HALF_DAY_MS);
  return {
    birthdate_month: String(noon.getUTCMonth() + 1),
    birthdate_day: String(noon.getUTCDate()),
    birthdate_year: String(noon.getUTCFullYear()),
  };
}

const HALF_DAY_MS = 12 * 60 * 60 * 1000;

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
