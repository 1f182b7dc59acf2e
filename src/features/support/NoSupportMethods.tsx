import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { ZudText } from '@/ui';

/** Shown when the tenant offers no way to reach support. */
export function NoSupportMethods() {
  const text = useConfigurableText();

  return (
    <View style={styles.panel}>
      <ZudText.H3_Old color="text">
        {text(EConfigurableText.NoHelpOptions, 'There is no way to reach support here.')}
      </ZudText.H3_Old>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 100, flexDirection: 'row', paddingTop: 10, paddingHorizontal: '10%' },
});
