/** Whole minutes from the earlier moment to the later one. */
export function getMinutesBetweenDates(later: Date, earlier: Date): number {
  return Math.trunc((later.getTime() - earlier.getTime()) / 60_000);
}

/** Whole seconds from the earlier moment to the later one. */
export function getSecondsBetweenDates(later: Date, earlier: Date): number {
  return Math.trunc((later.getTime() - earlier.getTime()) / 1000);
}
