/**
 * The italics of a family. They are asked for by a name of their own: in place of a style, iOS would draw upright
 * letters, and Android another font.
 */
export function getItalicFamily(fontFamily = '') {
  return fontFamily.replace(/-(Light|Regular)$/, '-RegularItalic').replace(/-(Medium|Bold)$/, '-BoldItalic');
}
