import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { TEST_IDS } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { CardReader } from '@/sdk/card-reader';
import { EkSeparator, EkText, ZudButton, ZudLoadingIndicator } from '@/ui';
import { EStripeTerminalState } from './EStripeTerminalState';
import { ReaderPicture } from './ReaderPicture';
import { useStripeTerminalContext } from './StripeTerminalContext';
import { UpdateProgressBar } from './UpdateProgressBar';

/** The readers nearby. One that has to install new software first stands alone until then. */
export function DiscoveredReadersList({ onReaderConnected }: { onReaderConnected: () => unknown }) {
  const { discoveredReaders, connectReader, connecting, terminalState } = useStripeTerminalContext();
  const { closestLocation } = useClosestLocation();
  const [chosen, setChosen] = useState<string>();
  const isInstalling = terminalState === EStripeTerminalState.InstallingUpdate;
  const readers = isInstalling
    ? discoveredReaders.filter(({ serialNumber }) => serialNumber === chosen)
    : discoveredReaders;

  const connect = (reader: CardReader) => {
    setChosen(reader.serialNumber);
    return connectReader(reader, closestLocation?.stripe_terminal_id, onReaderConnected);
  };

  return (
    <ScrollView testID={TEST_IDS.DiscoveredReadersList_View_Ancestor} contentContainerStyle={styles.list}>
      {readers.map((reader, index) => (
        <Fragment key={reader.serialNumber}>
          {index > 0 && <EkSeparator />}
          <View testID={TEST_IDS.DiscoveredReadersList_View_Readers} style={styles.row}>
            <ReaderPicture testID={TEST_IDS.DiscoveredReadersList_Image} width={35} height={30} />
            <EkText testID={TEST_IDS.DiscoveredReadersList_EkText_SerialNo} numberOfLines={1} style={styles.name}>
              {reader.serialNumber}
            </EkText>
            {isInstalling ? (
              <View testID={TEST_IDS.DiscoveredReadersList_View_StatusLoader}>
                <ZudLoadingIndicator testID={TEST_IDS.DiscoveredReadersList_ActivityIndicator} size="sm" />
              </View>
            ) : connecting && reader.serialNumber === chosen ? (
              <View testID={TEST_IDS.DiscoveredReadersList_View_StatusLoader2} style={styles.status}>
                <ZudLoadingIndicator testID={TEST_IDS.DiscoveredReadersList_ActivityIndicator2} size="sm" />
                <EkText testID={TEST_IDS.DiscoveredReadersList_EkText_Connecting}>Connecting...</EkText>
              </View>
            ) : (
              <ZudButton
                testID={TEST_IDS.DiscoveredReadersList_Button_Connect}
                buttonType="outlined"
                colorType="primary"
                size="sm"
                label="Connect"
                accessibilityLabel={`Connect ${reader.serialNumber}`}
                disabled={connecting}
                onPress={() => connect(reader)}
              />
            )}
          </View>
        </Fragment>
      ))}
      {isInstalling && <UpdateProgressBar />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  name: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
