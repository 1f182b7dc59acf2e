import type { Invoice } from '@/common';
import { initializeContext } from '@/core';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';
import type { CardReader, ReaderUpdate } from '@/sdk/card-reader';
import type { EStripeTerminalState } from './EStripeTerminalState';
import type { ProcessPaymentResult } from './ProcessPaymentResult';

/** The app's one card reader. Troubles with it are told in dialogs of the device. */
export interface StripeTerminal {
  /** Whether readers can be looked for. */
  isInitialized: boolean;
  /** Asks for Bluetooth where that is needed. */
  initializeTerminal: () => Promise<void>;

  discoverReaders: () => Promise<void>;
  discoveringReaders: boolean;
  discoveredReaders: CardReader[];
  noReadersFound: boolean;
  cancelDiscovering: () => void;

  /** The location is the site's id with the payment provider. */
  connectReader: (reader: CardReader, locationId?: string | null, onConnected?: () => unknown) => Promise<void>;
  connecting: boolean;
  connectedReader?: CardReader;
  disconnectReader: () => Promise<void>;

  terminalState: EStripeTerminalState;
  setTerminalState: (state: EStripeTerminalState) => void;
  availableUpdate?: ReaderUpdate;
  promptInstallTerminalUpdates: (update: ReaderUpdate, onInstall?: () => unknown) => void;
  installAvailableUpdate: () => void;
  /** From 0 to 1. */
  firmwareUpdateProgress: number;
  firmwareUpdateErrorMessage?: string;

  /** Reads the customer's card and takes what is due. It never fails, and charges nobody twice. */
  processStripeTerminalPayment: (
    metadata: Invoice['metadata'],
    invoice?: Invoice | null,
    isStillWanted?: IsStillWanted,
  ) => Promise<ProcessPaymentResult>;
  /** Tells whether the customer's card was read and saved. */
  addCustomerCard: () => Promise<boolean>;
  /** Ends a payment as well as the saving of a card, and waits for the end. */
  cancelReadCard: () => Promise<void>;
}

export const [StripeTerminalContext, useStripeTerminalContext, StripeTerminalContextProvider] =
  initializeContext<StripeTerminal>('Stripe Terminal');
