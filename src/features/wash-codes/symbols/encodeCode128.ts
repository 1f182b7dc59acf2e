import JsBarcode from 'jsbarcode';

/** The modules of a Code 128, dark ones `true`. None for a text with characters that it lacks. */
export function encodeCode128(value: string): boolean[] {
  // Into anything but an element of a page, the library writes what it would draw there. Its types don't know.
  const drawing: { encodings?: { data: string }[] } = {};
  JsBarcode(drawing as SVGElement, value, { format: 'CODE128', valid: () => {} });
  return [...(drawing.encodings ?? [])].flatMap(({ data }) => [...data].map(module => module === '1'));
}
