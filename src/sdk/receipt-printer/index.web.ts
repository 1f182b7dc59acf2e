import type { ImagePrint, PrinterSearch, ReceiptPrinter } from './ReceiptPrinter';

export { preparePrinting } from './preparePrinting';
export type * from './ReceiptPrinter';

export async function searchPrinters({ onFound, onFinished }: PrinterSearch) {
  for (const model of ['Counter Printer', 'Lane Printer']) onFound({ identifier: model, interfaceType: 'Lan' });
  onFinished(true);
  return async () => {};
}

/** The paper lies over the page until it is taken. */
export async function printImage(_: ReceiptPrinter, { imageUrl, width }: ImagePrint) {
  const paper = document.createElement('img');
  paper.src = imageUrl;
  paper.alt = 'Printed paper';
  paper.style.cssText = `position: fixed; top: 8px; left: 8px; z-index: 1000; width: ${width / 2}px; box-shadow: 0 2px 12px #000a`;
  paper.onclick = () => paper.remove();
  document.body.append(paper);
}
