/** For lists sorted by character codes, which are in the same order on every device. */
export function compareTexts(one: string, other: string) {
  if (one === other) return 0;
  return one < other ? -1 : 1;
}
