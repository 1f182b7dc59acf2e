/** A printer as the device knows it, and how to find it again. */
export interface ReceiptPrinter {
  identifier: string;
  /** "Lan", "Bluetooth" or "BluetoothLE". */
  interfaceType: string;
  /** Of one that was searched for. */
  model?: string;
}

export interface PrinterSearch {
  durationMs: number;
  onFound: (printer: ReceiptPrinter) => void;
  /** Without Bluetooth only the network has been searched. */
  onFinished: (hadBluetooth: boolean) => void;
}

export interface ImagePrint {
  /** Where the PNG file is. */
  imageUrl: string;
  /** In dots. */
  width: number;
  /** Hears of a printer that couldn't be let go of afterwards. */
  onNotReleased: (error: unknown) => void;
}
