import { View } from 'react-native';
import type { ReceiptPrinter } from '@/sdk/receipt-printer';
import { ZudMenu, ZudMenuItem } from '@/ui';

export interface PrinterMenuConfig {
  visible: boolean;
  onDismiss: () => void;
  printers: ReceiptPrinter[];
  /** Also has to close the menu. */
  onSelectPrinter: (printer: ReceiptPrinter) => unknown;
}

/** The choice between several printers. It opens where it stands. */
export function PrinterMenu({
  config: { visible, onDismiss, printers, onSelectPrinter },
}: {
  config: PrinterMenuConfig;
}) {
  return (
    <ZudMenu visible={visible} onDismiss={onDismiss} anchor={<View style={{ width: '100%', height: 1 }} />}>
      {printers.map(printer => (
        <ZudMenuItem
          key={`${printer.interfaceType} ${printer.identifier}`}
          title={getPrinterDisplayName(printer)}
          onPress={() => onSelectPrinter(printer)}
        />
      ))}
    </ZudMenu>
  );
}

const getPrinterDisplayName = ({ model, identifier }: ReceiptPrinter) =>
  model ? `${model} (${identifier})` : identifier;
