import { type PropsWithChildren, use } from 'react';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { CardCaptureContext } from '@/features/payment-methods/CardCaptureContext';
import { showAlert } from '@/sdk/alerts';
import type { CardReader, ReaderError, ReaderUpdate } from '@/sdk/card-reader';
import { askForPermission } from './askForPermission';
import { CheckoutBottomSheet } from './CheckoutBottomSheet';
import { EStripeTerminalState } from './EStripeTerminalState';
import { PayInvoiceWithTerminalBottomSheet } from './PayInvoiceWithTerminalBottomSheet';
import { StripeTerminalContextProvider } from './StripeTerminalContext';
import { useDiscoveredReaders } from './useDiscoveredReaders';
import { useProvideStripeTerminal } from './useProvideStripeTerminal';
import { useReaderService } from './useReaderService';
import { useStripeTerminalFunctionality } from './useStripeTerminalFunctionality';
import { useTermianlBatteryAlertEffect } from './useTermianlBatteryAlertEffect';

/** Holds the app's one card reader, and offers it to staff wherever a card is wanted. It stands inside `StripeProvider`. */
export function StripeTerminalProvider({ children }: PropsWithChildren) {
  const { handle, setTerminalState, ...reader } = useProvideStripeTerminal();
  const { discoveredReadersTimedOut, ...search } = useDiscoveredReaders(handle);
  const startService = useReaderService(handle);
  const cards = useStripeTerminalFunctionality(handle);
  const { isInitialized, connectedReader } = handle;
  useTermianlBatteryAlertEffect(connectedReader);

  const initializeTerminal = async () => {
    const refused = await handle.requestPermissions();
    if (refused) askForPermission(refused);
    else await startService();
  };

  const connectReader = async (found: CardReader, locationId?: string | null, onConnected?: () => unknown) => {
    if (!locationId) {
      showAlert('No Location Found', 'You need to be at a terminal supported wash location to connect to a reader');
      return;
    }
    const { error } = await handle.connectReader(found, locationId).catch(cause => ({
      error: { message: (cause instanceof Error && cause.message) || 'Unknown error' },
    }));
    if (error) tellConnectionFailure(error);
    else onConnected?.();
  };

  const promptInstallTerminalUpdates = (update: ReaderUpdate, onInstall?: () => unknown) => {
    const { requiredAt, estimatedUpdateTime } = update;
    const when = requiredAt ? `on ${new Date(requiredAt).toLocaleDateString()}` : 'soon';
    showAlert(
      'Device Update Available',
      `An update is available for this device. It will be required ${when}. Estimated time: ${estimatedUpdateTime}`,
      [
        {
          text: 'Remind Me Later',
          style: 'cancel',
          onPress: () => setTerminalState(EStripeTerminalState.Connected),
        },
        {
          text: 'Install Update',
          onPress() {
            onInstall?.();
            setTerminalState(EStripeTerminalState.InstallingUpdate);
            handle.installAvailableUpdate();
          },
        },
      ],
    );
  };

  return (
    <StripeTerminalContextProvider
      value={{
        ...reader,
        ...search,
        ...cards,
        isInitialized,
        initializeTerminal,
        connectReader,
        connectedReader,
        disconnectReader: async () => void (await handle.disconnectReader()),
        noReadersFound: discoveredReadersTimedOut && !search.discoveredReaders.length,
        setTerminalState,
        promptInstallTerminalUpdates,
        installAvailableUpdate: handle.installAvailableUpdate,
      }}
    >
      <CounterContext value={{ ...use(CounterContext), PayInvoiceWithTerminalBottomSheet }}>
        <CardCaptureContext value={CheckoutBottomSheet}>{children}</CardCaptureContext>
      </CounterContext>
    </StripeTerminalContextProvider>
  );
}

function tellConnectionFailure({ reason, message }: Partial<ReaderError>) {
  if (reason === 'pairing-removed') showAlert('Bluetooth Pairing Issue', PAIRING_HELP, [{ text: 'OK' }]);
  else showAlert('Connection Failed', `Failed to connect to reader: ${message}`, [{ text: 'OK' }]);
}

const PAIRING_HELP = `The reader has removed pairing information for this device. Please:

1. Go to iOS Settings → Bluetooth
2. Find the Stripe reader in your paired devices
3. Tap 'Forget This Device'
4. Try connecting again`;
