import { useState } from 'react';
import { PrinterMenu } from '@/attendant/counter/printers/PrinterMenu';
import type { ReceiptPrinter } from '@/sdk/receipt-printer';
import { ZudButtonWide, ZudText } from '@/ui';

interface PrintReceiptButtonProps {
  printers: ReceiptPrinter[];
  isSearching: boolean;
  /** While it prints, or isn't known yet what has to stand on the paper. */
  isBusy: boolean;
  onPrint: (printer: ReceiptPrinter) => unknown;
}

export function PrintReceiptButton({ printers, isSearching, isBusy, onPrint }: PrintReceiptButtonProps) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [printer, another] = printers;
  const isWaiting = isSearching || isBusy;

  return (
    <>
      <PrinterMenu
        config={{
          visible: isMenuOpen,
          printers,
          onDismiss: () => setIsMenuOpen(false),
          onSelectPrinter(chosen) {
            setIsMenuOpen(false);
            onPrint(chosen);
          },
        }}
      />
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        size="md"
        label="Print Receipt"
        loading={isWaiting}
        disabled={isWaiting || !printer}
        onPress={() => (another ? setIsMenuOpen(true) : printer && onPrint(printer))}
      />
      {!printer && !isSearching && (
        <ZudText.BodySm color="error" align="center">
          No receipt printers available currently.
        </ZudText.BodySm>
      )}
    </>
  );
}
