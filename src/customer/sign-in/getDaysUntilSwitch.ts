/** How many days, rounded up, an account stays with its device before it may move; 0 when it may now. */
export function getDaysUntilSwitch(registrationDate: string, now: number) {
  const registeredAt = registrationDate ? Date.parse(registrationDate) : Number.NaN;
  if (Number.isNaN(registeredAt)) return 0;
  // The other device's clock may be ahead.
  const daysSince = Math.max(0, (now - registeredAt) / MS_PER_DAY);
  return Math.max(0, Math.ceil(DAYS_BETWEEN_SWITCHES - daysSince));
}

const DAYS_BETWEEN_SWITCHES = 30;
const MS_PER_DAY = 86_400_000;
