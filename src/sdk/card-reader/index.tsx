import {
  ErrorCode,
  PaymentMethodType,
  type Reader,
  requestNeededAndroidPermissions,
  type StripeError,
  StripeTerminalProvider,
  useStripeTerminal,
} from '@stripe/stripe-terminal-react-native';
import { Platform } from 'react-native';
import type { CardReader, CardReaderEvents, CardReaderHandle, ReaderError, ReaderUpdate } from './CardReader';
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
  const terminal = useStripeTerminal({
    ...events,
    onDidReportReaderSoftwareUpdateProgress: progress =>
      events.onDidReportReaderSoftwareUpdateProgress(Number(progress)),
    onDidFinishInstallingUpdate: (_, error) => events.onDidFinishInstallingUpdate(error && readError(error)),
    onDidReportAvailableUpdate: update => events.onDidReportAvailableUpdate(readUpdate(update)),
  });

  return {
    isInitialized: terminal.isInitialized,
    connectedReader: terminal.connectedReader ? readReader(terminal.connectedReader) : undefined,
    discoveredReaders: terminal.discoveredReaders.map(readReader),

    requestPermissions: async () => Platform.OS !== 'android' || !(await requestNeededAndroidPermissions()).error,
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
      readFailure(terminal.collectPaymentMethod({ paymentIntent: payment as never, skipTipping: true })),
    confirmPaymentIntent: payment => readFailure(terminal.confirmPaymentIntent({ paymentIntent: payment as never })),
    cancelPaymentIntent: payment => readFailure(terminal.cancelPaymentIntent({ paymentIntent: payment as never })),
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
const readReader = (reader: Reader.Type): CardReader => ({
  ...reader,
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

async function readFailure<Answer extends { error?: StripeError }>(answer: Promise<Answer>) {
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

function getReason({ code, message }: StripeError): ReaderError['reason'] {
  if (code === ErrorCode.CANCELED || code === ErrorCode.CANCELED_BY_READER) return 'canceled';
  if (code === ErrorCode.BLUETOOTH_PERMISSION_DENIED) return 'bluetooth-denied';
  // It may have been confirmed before.
  if (code === ErrorCode.CONFIRM_INVALID_PAYMENT_INTENT) return 'not-confirmable';
  // The library has one code for all troubles with Bluetooth, and this one only on iPhones and iPads.
  if (code === ErrorCode.BLUETOOTH_ERROR && /pairing/i.test(message)) return 'pairing-removed';
  return undefined;
}
