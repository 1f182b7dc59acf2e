/** Writes the values to the debug log as one readable entry. */
export function consoleLog(...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: this is the debug log.
  console.log(values.map(value => JSON.stringify(value, null, 2)));
}
