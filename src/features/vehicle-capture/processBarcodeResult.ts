/** The first code with a text in which one of the patterns is found. */
export function processBarcodeResult(results: { value: string }[], patterns: RegExp[]) {
  return results.find(({ value }) => value && patterns.some(pattern => pattern.test(value)))?.value ?? null;
}
