/** How many milliseconds to wait before the next attempt, after so many that failed. There is always a next one. */
export function getRetryDelay(attempts: number) {
  return attempts < 5 ? attempts * 1000 : Math.min((attempts - 4) * 5000, 30_000);
}
