import { toDisplayTime } from '@/common';

/** "03/05/2024 at 2:07 pm", in local time. */
export function formatRefreshDate(date: Date): string {
  const day = [date.getMonth() + 1, date.getDate(), date.getFullYear()].map(part => String(part).padStart(2, '0'));
  return `${day.join('/')} at ${toDisplayTime(date)}`;
}
