/** What kiosk and safe have on record, in cents. */
export interface Balances {
  kiosk: number;
  safe: number;
}

/**
 * Whether the balances have changed as a count would change them. Customers pay at the kiosk meanwhile, and colleagues
 * use the safe, so either may tell nothing. Undefined where both do, or where they disagree.
 */
export function wasCountRecorded(before: Balances, after: Balances, present: Balances) {
  const places = (['kiosk', 'safe'] as const).filter(place => before[place] !== after[place]);
  // A count that changes nothing can be recorded twice.
  if (!places.length) return false;
  const isRecorded = places.some(place => present[place] === after[place]);
  const isMissing = places.some(place => present[place] === before[place]);
  // Customers only add to the kiosk. Less is there after this count, or after a colleague has taken some to the safe.
  if (present.kiosk < before.kiosk && !isRecorded) return undefined;
  return isRecorded === isMissing ? undefined : isRecorded;
}
