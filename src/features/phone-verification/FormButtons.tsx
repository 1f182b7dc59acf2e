import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { type ZudButtonProps, ZudButtonWide } from '@/ui';

interface FormButtonsProps {
  submit: ZudButtonProps;
  /** Shown only when there is something to do. */
  cancel: ZudButtonProps;
}

export function FormButtons({ submit, cancel }: FormButtonsProps) {
  return (
    <View testID={TEST_IDS.ConfirmCodeForm_View_BtnContainer} style={styles.row}>
      <View style={styles.button}>
        <ZudButtonWide {...submit} />
      </View>
      {cancel.onPress && (
        <View style={styles.button}>
          <ZudButtonWide buttonType="outlined" label="Cancel" {...cancel} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Side by side where both labels fit into one line.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, width: '100%' },
  button: { flexGrow: 1, flexBasis: 160 },
});
