import { use } from 'react';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { BottomSheetContext, EkBlueTextButton, getReadableColorKey } from '@/ui';
import { EStripeTerminalState } from './EStripeTerminalState';
import { StripeReaderConnectionSheet } from './StripeReaderConnectionSheet';
import { useStripeTerminalContext } from './StripeTerminalContext';

interface ConnectedReaderStatusProps {
  /** In place of the sheet that connects a reader. */
  onPress?: () => unknown;
  disabled?: boolean;
}

/** Says which reader is connected. */
export function ConnectedReaderStatus({ onPress, disabled }: ConnectedReaderStatusProps) {
  const { colors } = useZudTheme();
  const { connectedReader, terminalState } = useStripeTerminalContext();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const isReconnecting = terminalState === EStripeTerminalState.Reconnecting;
  const state = !connectedReader ? 'error' : isReconnecting ? 'warning' : 'success';
  const color = colors[getReadableColorKey(colors, state, `${state}Dark`)];

  return (
    <View testID={TEST_IDS.ConnectedReaderStatus_View} style={{ maxWidth: 400, alignSelf: 'center' }}>
      <EkBlueTextButton
        testID={TEST_IDS.ConnectedReaderStatus_EkBlueTextButton_ConnectOrConnectedToReader}
        icon={connectedReader ? 'bluetooth-connect' : 'credit-card-scan'}
        textColor={color}
        labelStyle={{ fontSize: 18 }}
        disabled={disabled}
        onPress={onPress ?? (() => setContentAndOpenModal(<StripeReaderConnectionSheet />))}
      >
        {connectedReader
          ? `${isReconnecting ? 'Reconnecting' : ' Connected'} to ${connectedReader.serialNumber}`
          : ' Connect to Reader'}
      </EkBlueTextButton>
    </View>
  );
}
