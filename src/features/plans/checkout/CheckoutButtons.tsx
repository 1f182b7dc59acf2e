import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudButtonWide, ZudFooter } from '@/ui';

interface CheckoutButtonsProps {
  /** Without it nobody can cancel. */
  onCancel?: () => unknown;
  /** Without it whoever shows the checkout has the button to pay. */
  onConfirm?: () => unknown;
  confirmText?: string;
  /** The payment is on its way. */
  isBusy: boolean;
  /** Something is missing for the payment. */
  disabled: boolean;
}

/** Below the checkout of a plan. */
export function CheckoutButtons({
  onCancel,
  onConfirm,
  confirmText = 'Checkout',
  isBusy,
  disabled,
}: CheckoutButtonsProps) {
  if (!onCancel && !onConfirm) return null;
  return (
    <ZudFooter>
      <View testID={TEST_IDS.PaymentScreen_View_BtnContainer} style={styles.row}>
        {onCancel && (
          <View style={styles.half}>
            <ZudButtonWide
              testID={TEST_IDS.PaymentScreen_EkButton_Cancel}
              buttonType="outlined"
              colorType="accent"
              size="sm"
              label="Cancel"
              disabled={isBusy}
              onPress={onCancel}
            />
          </View>
        )}
        {onConfirm && (
          <View style={onCancel ? styles.half : styles.whole}>
            <ZudButtonWide
              testID={TEST_IDS.PaymentScreen_EkButton_Confirm}
              buttonType="filled"
              colorType="accent"
              size="sm"
              label={confirmText}
              loading={isBusy}
              disabled={disabled || isBusy}
              onPress={onConfirm}
            />
          </View>
        )}
      </View>
    </ZudFooter>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: 600, flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '48%' },
  whole: { width: '100%' },
});
