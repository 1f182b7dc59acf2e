import type { ImagePrint, PrinterSearch, ReceiptPrinter } from './ReceiptPrinter';
import type { StarLibrary } from './StarLibrary';

export { preparePrinting } from './preparePrinting';
export type * from './ReceiptPrinter';

// Most who use the app never print.
const loadLibrary = (): StarLibrary => require('react-native-star-io10');

/** Looks for printers nearby. Gives the way to stop. */
export async function searchPrinters({ onFinished, ...search }: PrinterSearch) {
  const { Bluetooth, Lan, BluetoothLE } = loadLibrary().InterfaceType;
  try {
    return await searchBy([Bluetooth, Lan, BluetoothLE], { ...search, onFinished: () => onFinished(true) });
  } catch (error) {
    // Where it is off, the library searches nowhere.
    if (!isBluetoothMissing(error)) throw error;
    return searchBy([Lan], { ...search, onFinished: () => onFinished(false) });
  }
}

const isBluetoothMissing = (error: unknown) =>
  error instanceof Error && error.message.toLowerCase().includes('bluetooth unavailable');

async function searchBy(interfaceTypes: string[], { durationMs, onFound, onFinished }: SearchBy) {
  const manager = await loadLibrary().StarDeviceDiscoveryManagerFactory.create(interfaceTypes);
  manager.discoveryTime = durationMs;
  manager.onPrinterFound = ({ connectionSettings: { identifier, interfaceType }, information }) =>
    onFound({ identifier, interfaceType, model: information?.model });
  let isOver = false;
  manager.onDiscoveryFinished = () => {
    isOver = true;
    onFinished();
  };
  await manager.startDiscovery();
  // To stop a search that is over, the library would first begin another one, and never let go of it.
  return async () => {
    if (!isOver) await manager.stopDiscovery();
  };
}

type SearchBy = Omit<PrinterSearch, 'onFinished'> & { onFinished: () => void };

/** Prints a picture and cuts the paper behind it. */
export async function printImage(printer: ReceiptPrinter, { imageUrl, width, onNotReleased }: ImagePrint) {
  const { StarConnectionSettings, StarPrinter, StarXpandCommand } = loadLibrary();
  const { DocumentBuilder, Printer, PrinterBuilder, StarXpandCommandBuilder } = StarXpandCommand;
  const document = new DocumentBuilder().addPrinter(
    new PrinterBuilder()
      .actionPrintImage(new Printer.ImageParameter(toFileUrl(imageUrl), width))
      .actionCut(Printer.CutType.Partial),
  );
  const commands = await new StarXpandCommandBuilder().addDocument(document).getCommands();

  const settings = new StarConnectionSettings();
  settings.identifier = printer.identifier;
  settings.interfaceType = printer.interfaceType;
  const connection = new StarPrinter(settings);
  try {
    await connection.open();
    await connection.print(commands);
  } finally {
    await connection.close().catch(onNotReleased);
    await connection.dispose().catch(onNotReleased);
  }
}

// Some phones name their files without the scheme.
const toFileUrl = (location: string) => (location.startsWith('file://') ? location : `file://${location}`);
