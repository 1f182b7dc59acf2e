import { serverNow } from '@/common';

/**
 * Whether something changed within the tenant's idle time. Without a limit everything is recent, and with one nothing
 * whose time isn't known.
 */
export function isRecent(changedAt: string | null | undefined, idleMinutes: number | null | undefined) {
  return !idleMinutes || Date.parse(changedAt ?? '') > serverNow() - idleMinutes * 60_000;
}
