/** What a code at a site says: the parameters of a link, or of a bare "name=value". */
export function readScannedLink(text: string) {
  return new URLSearchParams(text.replace(/^[^?]*\?/, '').replace(/#.*/s, ''));
}

/** A parameter that numbers a machine of the site. Nothing for any other text. */
export function readNumber(parameters: URLSearchParams, name: string) {
  const text = parameters.get(name) ?? '';
  return /^\d+$/.test(text) ? Number(text) : undefined;
}
