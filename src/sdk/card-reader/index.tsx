import {
  ErrorCode,
  type PaymentIntent,
  PaymentMethodType,
  type Reader,
  requestNeededAndroidPermissions,
  type StripeError,
  StripeTerminalProvider,
  useStripeTerminal,
} from '@stripe/stripe-terminal-react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { askInTurn } from '@/sdk/permissions/askInTurn';
import type {
  CardReader,
  CardReaderEvents,
  CardReaderHandle,
  ReaderError,
  ReaderPayment,
  ReaderUpdate,
} from './CardReader';
import type { CardReaderRootProps } from './CardReaderRootProps';

export type * from './CardReader';
export type { CardReaderRootProps } from './CardReaderRootProps';

/** Card readers work below it. */
export function CardReaderRoot({ getConnectionToken, children }: CardReaderRootProps) {
  return (
    <StripeTerminalProvider
      tokenProvider={getConnectionToken}
      logLevel="error"
      localeConfig={{ type: 'hardcoded', locale: 'en-US' }}
    >
      {/* biome-ignore lint/complexity/noUselessFragments: it takes elements only */}
      <>{children}</>
    </StripeTerminalProvider>
  );
}

export function useCardReader(events: CardReaderEvents): CardReaderHandle {
  // The library's reader keeps the charge that it was connected with.
  const [batteryLevel, setBatteryLevel] = useState<number>();
  const terminal = useStripeTerminal({
    ...events,
    onDidUpdateBatteryLevel: battery => setBatteryLevel(battery.batteryLevel),
    onDidChangeConnectionStatus(status) {
      if (status === 'connecting') setBatteryLevel(undefined);
      events.onDidChangeConnectionStatus(status);
    },
    onDidReportReaderSoftwareUpdateProgress: progress =>
      events.onDidReportReaderSoftwareUpdateProgress(Number(progress)),
    onDidFinishInstallingUpdate: (_, error) => events.onDidFinishInstallingUpdate(error && readError(error)),
    onDidReportAvailableUpdate: update => events.onDidReportAvailableUpdate(readUpdate(update)),
  });

  /** The library forgets its payments when a reader is disconnected. The payment provider still has them. */
  const withPayment = async (payment: ReaderPayment, work: (known: PaymentIntent.Type) => Promise<PaymentAnswer>) => {
    const given = payment as PaymentIntent.Type;
    const answer = await work(given);
    if (!given.clientSecret || !isForgotten(answer.error)) return readFailure(answer);
    const found = await terminal.retrievePaymentIntent(given.clientSecret);
    return readFailure(found.paymentIntent ? work(found.paymentIntent) : found);
  };

  return {
    isInitialized: terminal.isInitialized,
    connectedReader: terminal.connectedReader ? readReader(terminal.connectedReader, batteryLevel) : undefined,
    discoveredReaders: terminal.discoveredReaders.map(reader => readReader(reader)),

    async requestPermissions() {
      const { error } = Platform.OS === 'android' ? await askInTurn(requestNeededAndroidPermissions) : { error: null };
      if (!error) return undefined;
      return Object.keys(error).some(permission => permission.includes('LOCATION')) ? 'Location' : 'Bluetooth';
    },
    initialize: () => readFailure(terminal.initialize()),
    discoverReaders: () =>
      readFailure(terminal.discoverReaders({ discoveryMethod: 'bluetoothScan', simulated: false })),
    cancelDiscovering: terminal.cancelDiscovering,
    connectReader: (reader, locationId) =>
      readFailure(
        terminal.connectReader({
          discoveryMethod: 'bluetoothScan',
          reader: reader as Reader.Type,
          locationId,
          autoReconnectOnUnexpectedDisconnect: true,
        }),
      ),
    disconnectReader: terminal.disconnectReader,
    installAvailableUpdate: terminal.installAvailableUpdate,

    createPaymentIntent: payment =>
      readFailure(
        terminal.createPaymentIntent({
          ...payment,
          metadata: payment.metadata as Record<string, string>,
          captureMethod: 'automatic',
          paymentMethodTypes: [PaymentMethodType.CardPresent],
        }),
      ),
    collectPaymentMethod: payment =>
      withPayment(payment, paymentIntent => terminal.collectPaymentMethod({ paymentIntent, skipTipping: true })),
    confirmPaymentIntent: payment => readFailure(terminal.confirmPaymentIntent({ paymentIntent: payment as never })),
    cancelPaymentIntent: payment =>
      withPayment(payment, paymentIntent => terminal.cancelPaymentIntent({ paymentIntent })),
    cancelCollectPaymentMethod: terminal.cancelCollectPaymentMethod,

    retrieveSetupIntent: clientSecret => readFailure(terminal.retrieveSetupIntent(clientSecret)),
    collectSetupIntentPaymentMethod: setup =>
      readFailure(
        terminal.collectSetupIntentPaymentMethod({
          setupIntent: setup as never,
          allowRedisplay: 'always',
          collectionReason: 'saveCard',
        }),
      ),
    confirmSetupIntent: setup => readFailure(terminal.confirmSetupIntent({ setupIntent: setup as never })),
    cancelCollectSetupIntent: terminal.cancelCollectSetupIntent,
  };
}

/** The library knows its readers again by what it has given out with them. */
const readReader = (reader: Reader.Type, batteryLevel = reader.batteryLevel): CardReader => ({
  ...reader,
  batteryLevel,
  availableUpdate: reader.availableUpdate && readUpdate(reader.availableUpdate),
});

const readUpdate = ({ requiredAt, estimatedUpdateTime }: Reader.SoftwareUpdate): ReaderUpdate => ({
  requiredAt: Number(requiredAt) || undefined,
  estimatedUpdateTime: UPDATE_TIMES[estimatedUpdateTime] ?? estimatedUpdateTime,
});

const UPDATE_TIMES: Record<Reader.EstimatedUpdateTime, string> = {
  estimateLessThan1Minute: 'less than 1 minute',
  estimate1To2Minutes: '1 to 2 minutes',
  estimate2To5Minutes: '2 to 5 minutes',
  estimate5To15Minutes: '5 to 15 minutes',
};

type PaymentAnswer = { paymentIntent?: PaymentIntent.Type; error?: StripeError };

const isForgotten = (error?: StripeError) => error?.code === ErrorCode.INVALID_REQUIRED_PARAMETER;

async function readFailure<Answer extends { error?: StripeError }>(answer: Answer | Promise<Answer>) {
  const { error, ...rest } = await answer;
  return { ...rest, error: error && readError(error) };
}

function readError(error: StripeError): ReaderError {
  return {
    // The bank's own, where there is one.
    code: error.apiError?.code || error.code,
    message: error.message,
    reason: getReason(error),
    declineCode: error.apiError?.declineCode || undefined,
    paymentIntent: error.paymentIntent,
  };
}

function getReason(error: StripeError): ReaderError['reason'] {
  const { code, nativeErrorCode, message } = error;
  if (code === ErrorCode.CANCELED || code === ErrorCode.CANCELED_BY_READER) return 'canceled';
  if (code === ErrorCode.CARD_READ_TIMED_OUT) return 'no-card';
  if (code === ErrorCode.BLUETOOTH_PERMISSION_DENIED) {
    return nativeErrorCode === BLUETOOTH_DISABLED_ON_IOS ? 'bluetooth-off' : 'bluetooth-denied';
  }
  // The payment may have been confirmed before.
  if (code === ErrorCode.CONFIRM_INVALID_PAYMENT_INTENT || isForgotten(error)) return 'not-confirmable';
  // The library has one code for all troubles with Bluetooth, and this one only on iPhones and iPads.
  if (code === ErrorCode.BLUETOOTH_ERROR && /pairing/i.test(message)) return 'pairing-removed';
  return undefined;
}

// The library takes it for a refused permission.
const BLUETOOTH_DISABLED_ON_IOS = '2320';
