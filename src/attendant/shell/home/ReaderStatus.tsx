import { use } from 'react';
import { View } from 'react-native';
import { ErrorUtility, TEST_IDS, useOnChange } from '@/core';
import { ConnectedReaderStatus } from '@/features/card-reader/ConnectedReaderStatus';
import { EStripeTerminalState } from '@/features/card-reader/EStripeTerminalState';
import { StripeReaderConnectionSheet } from '@/features/card-reader/StripeReaderConnectionSheet';
import { useStripeTerminalContext } from '@/features/card-reader/StripeTerminalContext';
import { BottomSheetContext } from '@/ui';

/** Makes the card reader ready before the first sale, and offers its new software. */
export function ReaderStatus() {
  const { connectedReader, isInitialized, initializeTerminal, terminalState, promptInstallTerminalUpdates } =
    useStripeTerminalContext();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const update = connectedReader?.availableUpdate;

  useOnChange(() => {
    if (connectedReader) return;
    ErrorUtility.watchError(initializeTerminal).catch(() => {
      // Reported. The status stays disabled until it has worked after all.
    });
  }, []);

  useOnChange(() => {
    if (terminalState !== EStripeTerminalState.UpdateAvailable || !update) return;
    promptInstallTerminalUpdates(update, () => setContentAndOpenModal(<StripeReaderConnectionSheet closeOnConnect />));
  }, [terminalState, update?.requiredAt, update?.estimatedUpdateTime]);

  return (
    <View
      testID={TEST_IDS.AttendantModeHomeScreen_View_ReaderStatus}
      style={{ paddingVertical: 8, backgroundColor: 'white' }}
    >
      <ConnectedReaderStatus disabled={!isInitialized} />
    </View>
  );
}
