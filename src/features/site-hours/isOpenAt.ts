/** When a site opens and closes, by the day: "07:00:00". */
export type SiteHours = Partial<Record<`${Day}_${'open' | 'close'}_time`, string | null>>;

type Day = (typeof DAYS)[number];

const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** By the clock of the device. A day without hours is open. */
export function isOpenAt(now: Date, hours: SiteHours) {
  const today = getHours(now, 0, hours);
  if (!today) return true;
  const spans = [getHours(now, -1, hours), today];
  return spans.some(span => !!span && now > span.opening && now < span.closing);
}

function getHours(now: Date, offset: number, hours: SiteHours) {
  const at = (time: string, laterDays = 0) => {
    const [hour = 0, minute = 0, second = 0] = time.split(':').map(Number);
    return new Date(now.getFullYear(), now.getMonth(), now.getDate() + offset + laterDays, hour, minute, second);
  };
  const day = DAYS[at('12:00').getDay()] as Day;
  const [open, close] = [hours[`${day}_open_time`], hours[`${day}_close_time`]];
  if (!open || !close) return undefined;

  const opening = at(open);
  const closing = at(close);
  // Hours that end after midnight.
  return { opening, closing: closing < opening ? at(close, 1) : closing };
}
