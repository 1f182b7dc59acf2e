import { StyleSheet, View } from 'react-native';
import { Snackbar } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { Icon, ZudText } from '@/ui';

export function NoConnectionMessage({ onClose }: { onClose: () => void }) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();

  return (
    <Snackbar
      visible
      onDismiss={onClose}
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
        <Icon name="close" iconColor={colors.text} onPress={onClose} />
      </View>
    </Snackbar>
  );
}

const styles = StyleSheet.create({
  // The tabs stay in reach.
  aboveTabs: { bottom: 60 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  message: { flexShrink: 1 },
});
