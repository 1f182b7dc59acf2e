import { useState } from 'react';
import { showAlert } from '@/sdk/alerts';
import { type ReaderUpdate, useCardReader } from '@/sdk/card-reader';
import { EStripeTerminalState } from './EStripeTerminalState';

/** The handle of the card reader, and how the reader is by what it tells itself. */
export function useProvideStripeTerminal() {
  const [terminalState, setTerminalState] = useState(EStripeTerminalState.Disconnected);
  const [connecting, setConnecting] = useState(false);
  const [availableUpdate, setAvailableUpdate] = useState<ReaderUpdate>();
  const [firmwareUpdateProgress, setFirmwareUpdateProgress] = useState(0);
  const [firmwareUpdateErrorMessage, setFirmwareUpdateErrorMessage] = useState<string>();

  const handle = useCardReader({
    onDidStartInstallingUpdate: () => setTerminalState(EStripeTerminalState.InstallingUpdate),
    onDidReportReaderSoftwareUpdateProgress: setFirmwareUpdateProgress,
    onDidFinishInstallingUpdate(error) {
      setTerminalState(error ? EStripeTerminalState.FirmwareUpdateError : EStripeTerminalState.Connected);
      if (error) setFirmwareUpdateErrorMessage(error.message);
      else setAvailableUpdate(undefined);
    },
    onDidReportAvailableUpdate(update) {
      setTerminalState(EStripeTerminalState.UpdateAvailable);
      setAvailableUpdate(update);
    },

    onDidChangeConnectionStatus(status) {
      setConnecting(status === 'connecting');
      if (status === 'connected') setTerminalState(EStripeTerminalState.Connected);
      if (status === 'notConnected') setTerminalState(EStripeTerminalState.Disconnected);
    },
    onDidStartReaderReconnect() {
      setTerminalState(EStripeTerminalState.Reconnecting);
      showAlert('Stripe Reader Reconnecting', 'The reader has disconnected. Attempting reconnection.');
    },
    onDidSucceedReaderReconnect() {
      setTerminalState(EStripeTerminalState.Connected);
      showAlert('Stripe Reader Reconnected', 'The reader has reconnected successfully.');
    },
    onDidFailReaderReconnect() {
      setTerminalState(EStripeTerminalState.Disconnected);
      showAlert(
        'Stripe Reader Failed to Reconnect',
        'The reader has failed to reconnect. Please try reconnecting manually.',
      );
    },
    onDidDisconnect(reason) {
      setTerminalState(EStripeTerminalState.Disconnected);
      showAlert('Stripe Reader Disconnected', `The reader has disconnected.${reason ? ` Reason: ${reason}` : ''}`);
    },
  });

  return {
    handle,
    terminalState,
    setTerminalState,
    connecting,
    availableUpdate,
    firmwareUpdateProgress,
    firmwareUpdateErrorMessage,
  };
}
