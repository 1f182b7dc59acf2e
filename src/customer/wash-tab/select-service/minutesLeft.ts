const MINUTE_MS = 60_000;

/** A minute that has begun counts. */
export const getMinutesLeft = (time: number, now = Date.now()) => Math.ceil(Math.max(time - now, 0) / MINUTE_MS);

/** "1d 3h 20m", "0h 5m" */
export function formatMinutesLeft(totalMinutes: number) {
  const hours = Math.floor(totalMinutes / 60);
  const days = Math.floor(hours / 24);
  return `${days ? `${days}d ` : ''}${hours - days * 24}h ${totalMinutes % 60}m`;
}
