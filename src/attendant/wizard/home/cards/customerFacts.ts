import { getDaysSince, getHoursSince, getMinutesSince } from '@/common';

/** "3/7/2026 (12 days ago)" */
export function tellMemberSince(date: string) {
  const since = new Date(date);
  const days = getDaysSince(since);
  return days > 0 ? `${since.toLocaleDateString()} (${days} days ago)` : 'Today';
}

/** "Past due", which the payment provider calls "past_due". */
export function tellMembership(status?: string | null) {
  return status && status.charAt(0).toUpperCase() + status.slice(1).replaceAll('_', ' ');
}

export function tellLastWash(date?: string | null) {
  if (!date) return 'None';
  const wash = new Date(date);
  if (getHoursSince(wash) < 1) return `${getMinutesSince(wash)} minutes ago`;
  if (getDaysSince(wash) < 1) return `${getHoursSince(wash)} hours ago`;
  return `${getDaysSince(wash)} days ago`;
}

export function tellWashes(count?: number | null) {
  if (count === undefined || count === null) return 'None';
  return `${count} ${count === 1 ? 'wash' : 'washes'}`;
}
