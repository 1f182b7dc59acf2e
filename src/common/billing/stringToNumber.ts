/** A number kept as text in metadata; no value for a missing, blank or other text. */
export function stringToNumber(text: string | null | undefined): number | undefined {
  if (!text?.trim()) return undefined;
  const value = Number(text);
  return Number.isFinite(value) ? value : undefined;
}
