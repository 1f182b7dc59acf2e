import { type ComponentProps, useRef } from 'react';
import type { View } from 'react-native';
import { printPaper } from '@/attendant/counter/printers/printPaper';
import type { ReceiptPrinter } from '@/sdk/receipt-printer';
import { useAction } from '@/ui';
import { InvoiceReceipt } from './InvoiceReceipt';

type Receipt = Omit<ComponentProps<typeof InvoiceReceipt>, 'ref'>;

/** The receipt of an invoice on paper. `receiptElement` has to stand on the screen, which doesn't show it. */
export function usePrintReceipt(receipt: Receipt, onPrinted: () => unknown) {
  const paper = useRef<View>(null);
  const printing = useAction(async (printer: ReceiptPrinter) => {
    if (!paper.current) throw new Error('Failed to render receipt');
    await printPaper(printer, paper.current);
    onPrinted();
  }, 'Something went wrong');

  return {
    receiptElement: <InvoiceReceipt ref={paper} {...receipt} />,
    isPrinting: printing.isBusy,
    printReceipt: printing.run,
  };
}
