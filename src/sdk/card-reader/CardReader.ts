/** A reader for the customer's card, beside the device. */
export interface CardReader {
  serialNumber?: string;
  /** From 0 to 1. */
  batteryLevel?: number;
  availableUpdate?: ReaderUpdate;
}

/** New software for a reader. */
export interface ReaderUpdate {
  /** In milliseconds since the epoch. */
  requiredAt?: number;
  /** Such as "2 to 5 minutes". */
  estimatedUpdateTime: string;
}

export interface ReaderError {
  code: string;
  message: string;
  /** What the app answers in a way of its own. */
  reason?: 'canceled' | 'no-card' | 'bluetooth-off' | 'bluetooth-denied' | 'pairing-removed' | 'not-confirmable';
  /** Why the bank refused the card. */
  declineCode?: string;
  /** The payment as the failure left it. Missing when that isn't known: the money may have been taken. */
  paymentIntent?: ReaderPayment;
}

/** One payment of the payment provider. However often it is confirmed, it takes its money once. */
export interface ReaderPayment {
  id?: string;
  /** "requiresPaymentMethod", then "requiresConfirmation", then "succeeded"; or "canceled", and others on the way. */
  status?: string;
  /** In cents. */
  amount: number;
}

/** The customer's leave to save their card. */
export interface ReaderSetup {
  id?: string;
  /** "succeeded" once the card is saved. */
  status?: string;
}

export interface NewReaderPayment {
  /** In cents. */
  amount: number;
  currency: string;
  /** The payment provider's customer. */
  customer?: string;
  metadata: Record<string, string | undefined>;
}

/** As the settings of the device name it. */
export type ReaderPermission = 'Bluetooth' | 'Location';

type Failure = { error?: ReaderError };
type PaymentAnswer = Promise<Failure & { paymentIntent?: ReaderPayment }>;
type SetupAnswer = Promise<Failure & { setupIntent?: ReaderSetup }>;

/** What can be done with card readers. Failures are answered; what else goes wrong is raised. */
export interface CardReaderHandle {
  isInitialized: boolean;
  connectedReader?: CardReader;
  discoveredReaders: CardReader[];

  /** Asks where that is needed, and tells what was refused. Without it no readers are found. */
  requestPermissions: () => Promise<ReaderPermission | undefined>;
  /** Gets a connection token from the server. */
  initialize: () => Promise<Failure>;
  /** By Bluetooth. They appear in `discoveredReaders`. */
  discoverReaders: () => Promise<Failure>;
  cancelDiscovering: () => Promise<unknown>;
  /** The location is the payment provider's. A reader that gets lost is connected again by itself. */
  connectReader: (reader: CardReader, locationId: string) => Promise<Failure>;
  disconnectReader: () => Promise<unknown>;
  installAvailableUpdate: () => Promise<unknown>;

  createPaymentIntent: (payment: NewReaderPayment) => PaymentAnswer;
  /** Waits for the card, and gives up after a while. */
  collectPaymentMethod: (payment: ReaderPayment) => PaymentAnswer;
  /** Takes the money. */
  confirmPaymentIntent: (payment: ReaderPayment) => PaymentAnswer;
  /** Refused when the money has been taken. */
  cancelPaymentIntent: (payment: ReaderPayment) => PaymentAnswer;
  cancelCollectPaymentMethod: () => Promise<unknown>;

  retrieveSetupIntent: (clientSecret: string) => SetupAnswer;
  /** Waits for the card, and gives up after a while. */
  collectSetupIntentPaymentMethod: (setup: ReaderSetup) => SetupAnswer;
  confirmSetupIntent: (setup: ReaderSetup) => SetupAnswer;
  cancelCollectSetupIntent: () => Promise<unknown>;
}

/** What readers tell by themselves. */
export interface CardReaderEvents {
  onDidStartInstallingUpdate: () => void;
  /** From 0 to 1. */
  onDidReportReaderSoftwareUpdateProgress: (progress: number) => void;
  onDidFinishInstallingUpdate: (error?: ReaderError) => void;
  /** "connecting", "connected", "notConnected", or another. */
  onDidChangeConnectionStatus: (status: string) => void;
  onDidReportAvailableUpdate: (update: ReaderUpdate) => void;
  onDidStartReaderReconnect: () => void;
  onDidSucceedReaderReconnect: () => void;
  onDidFailReaderReconnect: () => void;
  onDidDisconnect: (reason?: string) => void;
}
