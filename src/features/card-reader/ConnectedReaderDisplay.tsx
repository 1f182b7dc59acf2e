import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { transparentize } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import type { ReaderUpdate } from '@/sdk/card-reader';
import {
  BottomSheetContext,
  EkBlueTextButton,
  EkText,
  Icon,
  PressableButton,
  useAction,
  ZudLoadingIndicator,
} from '@/ui';
import { EStripeTerminalState } from './EStripeTerminalState';
import { ReaderPicture } from './ReaderPicture';
import { getBatteryLevelIcon } from './readerTexts';
import { useStripeTerminalContext } from './StripeTerminalContext';
import { UpdateProgressBar } from './UpdateProgressBar';

/** The connected reader: its battery, its software, and how to let it go. */
export function ConnectedReaderDisplay() {
  const { connectedReader, disconnectReader, terminalState, availableUpdate } = useStripeTerminalContext();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { colors } = useZudTheme();
  const isInstalling = terminalState === EStripeTerminalState.InstallingUpdate;
  const disconnect = useAction(async () => {
    await disconnectReader();
    closeBottomSheetModal();
  }, 'The reader could not be disconnected. Please try again.');

  return (
    <View style={styles.content}>
      <ReaderPicture width={150} height={120} />
      <BatteryIndicator level={connectedReader?.batteryLevel} />
      {isInstalling ? <UpdateProgressBar /> : availableUpdate && <AvailableUpdateIndicator update={availableUpdate} />}
      {terminalState === EStripeTerminalState.Reconnecting ? (
        <View style={styles.row}>
          <EkText style={{ color: colors.warning }}>Reconnecting</EkText>
          <ZudLoadingIndicator size="sm" colorType="warning" />
        </View>
      ) : (
        <EkBlueTextButton
          testID={TEST_IDS.ConnectedReaderDisplay_EkBlueTextButton_Disconnect}
          mode="outlined"
          loading={disconnect.isBusy}
          disabled={disconnect.isBusy || isInstalling}
          onPress={() => disconnect.run()}
        >
          Disconnect
        </EkBlueTextButton>
      )}
    </View>
  );
}

function BatteryIndicator({ level }: { level?: number }) {
  const { colors } = useZudTheme();
  const isLow = level !== undefined && level < 0.2;
  return (
    <View style={[styles.row, styles.pill, { backgroundColor: transparentize(colors.black, 0.06) }]}>
      <Icon
        name={getBatteryLevelIcon(level)}
        iconColor={isLow ? colors.error : colors.success}
        style={{ transform: [{ rotate: '90deg' }] }}
      />
      <EkText.Bold>{level ? `${(level * 100).toFixed(0)}%` : ''}</EkText.Bold>
    </View>
  );
}

function AvailableUpdateIndicator({ update }: { update: ReaderUpdate }) {
  const { setTerminalState, installAvailableUpdate } = useStripeTerminalContext();
  const { colors } = useZudTheme();
  const date = update.requiredAt ? new Date(update.requiredAt).toLocaleDateString() : 'N/A';
  const install = () => {
    setTerminalState(EStripeTerminalState.InstallingUpdate);
    installAvailableUpdate();
  };
  return (
    <View style={styles.row}>
      <Icon name="information" />
      <View style={styles.update}>
        <EkText.Bold>Update Available</EkText.Bold>
        <EkText>{`Install by ${date}`}</EkText>
      </View>
      <PressableButton onPress={install} hitSlop={10}>
        <EkText.Bold style={{ color: colors.accentText }}>Update Now</EkText.Bold>
      </PressableButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: { borderRadius: 20, paddingVertical: 4, paddingHorizontal: 12 },
  update: { flexShrink: 1 },
});
