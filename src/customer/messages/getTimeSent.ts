import { toDate, toDisplayTime } from '@/common';

/** "9:05 AM" for a message of today, else its date as people write it where they live. */
export function getTimeSent(sentDate: string) {
  const sent = toDate(sentDate);
  const now = new Date();
  const isOfToday = now.getTime() - sent.getTime() <= DAY_MS && now.getDay() === sent.getDay();
  return isOfToday ? toDisplayTime(sent).toUpperCase() : sent.toLocaleDateString();
}

const DAY_MS = 24 * 60 * 60 * 1000;
