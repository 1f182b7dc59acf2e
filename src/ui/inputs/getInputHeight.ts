/** Size of an input's text and of the area that holds `numberOfLines` of it. */
export function getInputHeight(isTablet: boolean, numberOfLines = 1) {
  return isTablet ? { fontSize: 18, height: 28 * numberOfLines } : { fontSize: 16, height: 24 * numberOfLines };
}

export function getInputLineHeight(isTablet: boolean) {
  return { lineHeight: isTablet ? 22 : 20 };
}
