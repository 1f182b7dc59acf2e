let ahead = 0;

/**
 * The present moment by the server's clock. That of a device may be wrong by hours, and then neither a car that has just
 * come nor a token that has just expired would be known as such.
 */
export const serverNow = () => Date.now() - ahead;

/**
 * To be told the `Date` of each answer, and when it was asked for. Its own way takes seconds: only a wrong clock counts. One
 * that waited while the app slept tells nothing.
 */
export function noteServerTime(date: string | null, askedAt: number) {
  const now = Date.now();
  const difference = now - Date.parse(date ?? '');
  if (Number.isNaN(difference) || now - askedAt > LONGEST_WAY_MS) return;
  ahead = Math.abs(difference) > TOLERANCE_MS ? difference : 0;
}

const LONGEST_WAY_MS = 30_000;
const TOLERANCE_MS = 60_000;
