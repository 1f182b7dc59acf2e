/** So that the samples never grow old. Days before today are negative. */
export function inDays(days: number, from: string | number = Date.now()) {
  return new Date(new Date(from).getTime() + days * 24 * 60 * 60 * 1000).toISOString();
}
