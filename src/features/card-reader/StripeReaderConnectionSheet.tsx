import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { EkLoadingScreen, ELoaderOptions, TEST_IDS, useZudTheme } from '@/core';
import { showAlert } from '@/sdk/alerts';
import { BottomSheetContext, EkText, Icon, ZudButtonWide } from '@/ui';
import { ConnectedReaderDisplay } from './ConnectedReaderDisplay';
import { DiscoveredReadersList } from './DiscoveredReadersList';
import { EStripeTerminalState } from './EStripeTerminalState';
import { useStripeTerminalContext } from './StripeTerminalContext';

interface StripeReaderConnectionSheetProps {
  /** After a reader was chosen from the list and connected. */
  onConnect?: () => unknown;
  closeOnConnect?: boolean;
}

/** Looks for a reader and connects it, or shows the one that is connected. */
export function StripeReaderConnectionSheet(props: StripeReaderConnectionSheetProps) {
  const terminal = useStripeTerminalContext();
  const { connectedReader, availableUpdate } = terminal;
  const { closeBottomSheetModal } = use(BottomSheetContext);

  const search = useEffectEvent(async () => {
    if (terminal.isInitialized) return terminal.discoverReaders();
    // The sheet is opened again to look for readers.
    await terminal.initializeTerminal().catch(() => showAlert('Connection Failed', NOT_READY));
    closeBottomSheetModal();
  });
  const endSearch = useEffectEvent(terminal.cancelDiscovering);
  const isConnected = !!connectedReader;
  // Also when the connected one is lost.
  useEffect(() => {
    if (isConnected) return;
    search();
    return () => endSearch();
  }, [isConnected]);

  return (
    <View
      testID={TEST_IDS.StripeReaderConnectionSheet_View_Connect}
      style={[styles.sheet, { height: connectedReader && !availableUpdate ? 320 : 400 }]}
    >
      <EkText.Bold
        testID={TEST_IDS.StripeReaderConnectionSheet_EkText_ConnectTxt}
        role="heading"
        size={20}
        numberOfLines={1}
        style={styles.title}
      >
        {connectedReader?.serialNumber ?? 'Connect to Stripe Reader'}
      </EkText.Bold>
      <Content {...props} />
    </View>
  );
}

function Content({ onConnect, closeOnConnect }: StripeReaderConnectionSheetProps) {
  const terminal = useStripeTerminalContext();
  const { closeBottomSheetModal } = use(BottomSheetContext);

  if (terminal.connectedReader) return <ConnectedReaderDisplay />;
  if (terminal.terminalState === EStripeTerminalState.FirmwareUpdateError) {
    const retry = () => {
      terminal.setTerminalState(EStripeTerminalState.Disconnected);
      terminal.cancelDiscovering();
      return terminal.discoverReaders();
    };
    const reason = terminal.firmwareUpdateErrorMessage;
    return <ErrorContainer header="Error Updating Device Firmware" subText={reason} retry={retry} />;
  }
  if (terminal.noReadersFound) {
    return <ErrorContainer header="No Readers Found" subText={NO_READERS_HELP} retry={terminal.discoverReaders} />;
  }
  if (terminal.discoveredReaders.length) {
    const handleConnected = () => {
      onConnect?.();
      if (closeOnConnect) closeBottomSheetModal();
    };
    return <DiscoveredReadersList onReaderConnected={handleConnected} />;
  }
  return (
    <View testID={TEST_IDS.StripeReaderConnectionSheet_View_Discovering} style={styles.content}>
      <View testID={TEST_IDS.StripeReaderConnectionSheet_View_Container} style={styles.animation}>
        <EkLoadingScreen animationKey={ELoaderOptions.BluetoothScan} />
      </View>
      <EkText testID={TEST_IDS.StripeReaderConnectionSheet_EkText_DiscoveringDevices} size={16}>
        Discovering Devices
      </EkText>
    </View>
  );
}

const NOT_READY = 'The card reader is not ready yet. Please check your internet connection and try again.';
const NO_READERS_HELP = 'Make sure bluetooth is enabled and your reader in turned on. ';

interface ErrorContainerProps {
  header: string;
  subText?: string;
  retry: () => unknown;
}

function ErrorContainer({ header, subText, retry }: ErrorContainerProps) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.StripeReaderConnectionSheet_ErrorContainer} style={styles.content}>
      <View testID={TEST_IDS.StripeReaderConnectionSheet_View_Icon} style={styles.errorHeader}>
        <Icon name="alert" iconColor={colors.error} />
        <EkText.Bold
          testID={TEST_IDS.StripeReaderConnectionSheet_EkText_Header}
          size={18}
          style={{ color: colors.errorText }}
        >
          {header}
        </EkText.Bold>
      </View>
      {!!subText && (
        <EkText testID={TEST_IDS.StripeReaderConnectionSheet_EkText_SubText} size={16} style={styles.title}>
          {subText}
        </EkText>
      )}
      <ZudButtonWide
        testID={TEST_IDS.StripeReaderConnectionSheet_EkButton_Retry}
        buttonType="filled"
        colorType="primary"
        size="sm"
        label="Retry"
        onPress={retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 400, alignSelf: 'center', padding: 20, gap: 16 },
  title: { textAlign: 'center' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  animation: { width: 200, height: 200 },
  errorHeader: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
