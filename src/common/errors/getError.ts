/** An error raised by the platform itself: the `error` member of the body of a refused request. */
export type PlatformError = {
  zud: true;
  /** As a rule an `EErrorId`, but the server may know ids that this app does not. */
  id: string;
  message: string;
  data?: Record<string, unknown>;
  name?: string;
};

/** The value itself when it is a platform error, and the expected one where an id is given. */
export function getError(error: unknown, expectedId?: string): PlatformError | undefined {
  return isPlatformError(error) && (!expectedId || error.id === expectedId) ? error : undefined;
}

function isPlatformError(value: unknown): value is PlatformError {
  if (typeof value !== 'object' || value === null) return false;
  const { zud, id, message } = value as Partial<Record<keyof PlatformError, unknown>>;
  return zud === true && typeof id === 'string' && typeof message === 'string';
}
