/** Traces for developers. Release builds print none of them. */
export const DevLogger = {
  log: (value: unknown) => print(value),
  warn: (value: unknown) => print(value),
  error: (value: unknown) => print(value),
};

function print(value: unknown) {
  // biome-ignore lint/suspicious/noConsole: this is the debug log.
  if (__DEV__) console.debug(value);
}
