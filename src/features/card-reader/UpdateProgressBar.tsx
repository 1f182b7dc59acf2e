import { View } from 'react-native';
import { ProgressBar } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';
import { getPercentageFromNumber } from './readerTexts';
import { useStripeTerminalContext } from './StripeTerminalContext';

/** How far the reader's new software is installed. */
export function UpdateProgressBar() {
  const { colors } = useZudTheme();
  const { firmwareUpdateProgress } = useStripeTerminalContext();
  return (
    <View testID={TEST_IDS.DiscoveredReadersList_View_ProgressBar} style={{ width: 300, gap: 8, alignSelf: 'center' }}>
      <ProgressBar
        testID={TEST_IDS.DiscoveredReadersList_ProgressBar}
        progress={firmwareUpdateProgress}
        color={colors.primary}
      />
      <EkText testID={TEST_IDS.DiscoveredReadersList_EkText_FirmwareUpdate} style={{ textAlign: 'center' }}>
        {`Updating Firmware (${getPercentageFromNumber(firmwareUpdateProgress)})`}
      </EkText>
    </View>
  );
}
