/** The payment provider's times are seconds since the epoch. */
export function unixToUtc(seconds: number): Date {
  return new Date(seconds * 1000);
}

/** No date for 0, which stands for "never". */
export function convertUTCSecondsToDate(seconds: number | null | undefined): Date | undefined {
  return seconds ? unixToUtc(seconds) : undefined;
}
