import { use } from 'react';
import { View } from 'react-native';
import { ErrorUtility, TEST_IDS, useOnChange } from '@/core';
import { ConnectedReaderStatus } from '@/features/card-reader/ConnectedReaderStatus';
import { EStripeTerminalState } from '@/features/card-reader/EStripeTerminalState';
import { StripeReaderConnectionSheet } from '@/features/card-reader/StripeReaderConnectionSheet';
import { useStripeTerminalContext } from '@/features/card-reader/StripeTerminalContext';
import { BottomSheetContext, useOneAtATime } from '@/ui';

/** Makes the card reader ready before the first sale, and offers its new software. */
export function ReaderStatus() {
  const { connectedReader, initializeTerminal, terminalState, promptInstallTerminalUpdates } =
    useStripeTerminalContext();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const update = connectedReader?.availableUpdate;
  const start = useOneAtATime();

  useOnChange(() => {
    if (connectedReader) return;
    start.run(() =>
      ErrorUtility.watchError(initializeTerminal).catch(() => {
        // Reported. It is tried again, also when staff press the status.
      }),
    );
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
      {/* Staff who have refused a permission are asked for it again by a press. */}
      <ConnectedReaderStatus disabled={start.isBusy} />
    </View>
  );
}
