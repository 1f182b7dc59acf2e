import type { PrinterSearch, ReceiptPrinter } from './ReceiptPrinter';

/** What the tablet can reach: one printer, unless a test says otherwise. */
export const printers: ReceiptPrinter[] = [{ identifier: '00:11:62', interfaceType: 'Lan', model: 'mC_Print3' }];

export const preparePrinting = jest.fn(async () => true);

export const searchPrinters = jest.fn(async ({ onFound, onFinished }: PrinterSearch) => {
  printers.forEach(onFound);
  onFinished(true);
  return async () => {};
});

export const printImage = jest.fn(async (_: ReceiptPrinter) => {});
