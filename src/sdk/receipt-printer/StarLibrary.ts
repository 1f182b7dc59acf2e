/** What the app uses of `react-native-star-io10`. Its own types come with code that doesn't hold up to this project's checks. */
export interface StarLibrary {
  InterfaceType: Record<'Bluetooth' | 'Lan' | 'BluetoothLE', string>;
  StarDeviceDiscoveryManagerFactory: { create: (interfaceTypes: string[]) => Promise<DiscoveryManager> };
  StarConnectionSettings: new () => ConnectionSettings;
  StarPrinter: new (settings: ConnectionSettings) => StarPrinter;
  StarXpandCommand: {
    StarXpandCommandBuilder: new () => {
      addDocument: (document: DocumentBuilder) => { getCommands: () => Promise<string> };
    };
    DocumentBuilder: new () => DocumentBuilder;
    PrinterBuilder: new () => PrinterBuilder;
    Printer: { ImageParameter: new (source: string, width: number) => object; CutType: { Partial: string } };
  };
}

interface DiscoveryManager {
  discoveryTime: number;
  onPrinterFound: (printer: StarPrinter) => void;
  onDiscoveryFinished: () => void;
  startDiscovery: () => Promise<void>;
  stopDiscovery: () => Promise<void>;
}

interface ConnectionSettings {
  identifier: string;
  interfaceType: string;
}

interface StarPrinter {
  connectionSettings: ConnectionSettings;
  information?: { model?: string };
  open: () => Promise<void>;
  print: (commands: string) => Promise<void>;
  close: () => Promise<void>;
  dispose: () => Promise<void>;
}

interface DocumentBuilder {
  addPrinter: (printer: PrinterBuilder) => DocumentBuilder;
}

interface PrinterBuilder {
  actionPrintImage: (image: object) => PrinterBuilder;
  actionCut: (type: string) => PrinterBuilder;
}
