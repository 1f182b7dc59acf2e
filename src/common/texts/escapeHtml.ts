/** For a text that somebody has typed, to be put into HTML: names and plates may contain an ampersand, or worse. */
export function escapeHtml(plain: string): string {
  return plain.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
}
