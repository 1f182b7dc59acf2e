import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Snackbar } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { ErrorUtility, useConfigurableText, useConfiguration, useZudTheme } from '@/core';
import { isConnected } from '@/sdk/network';
import { Icon, ZudText } from '@/ui';

/** Says so while the device has no network. Closed by hand, it comes back with the next look. */
export function InternetConnectivityHandler() {
  const { currentState } = useConfiguration().app;
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);

  useEffect(() => {
    if (currentState !== 'active') return;

    const check = () => {
      isConnected().then(
        connected => setVisible(!connected),
        error => ErrorUtility.captureError(error),
      );
    };
    check();
    const timer = setInterval(check, CHECK_MS);
    return () => clearInterval(timer);
  }, [currentState]);

  return (
    <Snackbar
      visible={visible}
      onDismiss={hide}
      duration={Number.POSITIVE_INFINITY}
      wrapperStyle={styles.aboveTabs}
      style={{ backgroundColor: colors.warningLight }}
    >
      <View style={styles.line}>
        <View style={styles.message}>
          <ZudText.BodySm color="text">
            {text(EConfigurableText.InternetNoConnectionMessage, 'No Internet Connection')}
          </ZudText.BodySm>
        </View>
        <Icon name="close" iconColor={colors.text} onPress={hide} />
      </View>
    </Snackbar>
  );
}

const CHECK_MS = 5000;

const styles = StyleSheet.create({
  // The tabs stay in reach.
  aboveTabs: { bottom: 60 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  message: { flexShrink: 1 },
});
