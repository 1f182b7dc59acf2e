export function assert(condition: unknown, message = 'Assertion has failed', ...details: unknown[]): asserts condition {
  if (condition) return;
  if (details.length) console.error(...details);
  throw new Error(message);
}

/** Says what is wrong and goes on. */
export function assertLog(condition: unknown, message: string) {
  if (!condition) console.error(message);
}
