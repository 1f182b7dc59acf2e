/** When a site opens and closes, by the day: "07:00:00". */
export type SiteHours = Partial<Record<`${Day}_${'open' | 'close'}_time`, string | null>>;

type Day = (typeof DAYS)[number];

const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** By the clock of the device. A day without hours is open. */
export function isOpenAt(now: Date, hours: SiteHours) {
  const day = DAYS[now.getDay()] as Day;
  const opening = atTime(now, hours[`${day}_open_time`]);
  const closing = atTime(now, hours[`${day}_close_time`]);
  if (!opening || !closing) return true;

  // Hours that end after midnight.
  if (closing < opening) return now > opening || now < closing;
  return now > opening && now < closing;
}

function atTime(day: Date, time?: string | null) {
  if (!time) return undefined;
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes, seconds);
}
