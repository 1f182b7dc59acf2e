const INLINE_TAG = '(?:strong|em|u|s|span)';
const CLOSING_TAGS = `(?:</${INLINE_TAG}>)+`;
const OPENING_TAGS = `(?:<${INLINE_TAG}[^>]*>)+`;

const AFTER_CLOSING_BEFORE_OPENING = new RegExp(`(${CLOSING_TAGS})\\s+(${OPENING_TAGS})`, 'gi');
const AFTER_CLOSING = new RegExp(`(${CLOSING_TAGS})\\s+([^\\s<])`, 'gi');
const BEFORE_OPENING = new RegExp(`([^\\s>])\\s+(${OPENING_TAGS})`, 'gi');

// The renderer drops blanks at the edges of inline elements unless something stands before them.
const KEPT_SPACE = '$1\u200B $2';

/** Keeps the blanks between words that are marked up and their neighbours. */
export function fixInlineSpacing(html: string) {
  return html
    .replace(AFTER_CLOSING_BEFORE_OPENING, KEPT_SPACE)
    .replace(AFTER_CLOSING, KEPT_SPACE)
    .replace(BEFORE_OPENING, KEPT_SPACE);
}
