/** Breaks a tenant's text where its back office, whose fields take one line, was given the two characters "\n". */
export function removeNewLineEscapeChars(text?: string | null) {
  return text?.replaceAll(String.raw`\n`, '\n') ?? '';
}
