/** The card keeps its shape, and so can't hold texts of any size. */
export const LARGEST_TEXT = 1.2;

export function capitalize(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1);
}
