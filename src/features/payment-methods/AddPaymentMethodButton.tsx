import { Pressable, StyleSheet } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';
import { useAddPaymentMethod } from './useAddPaymentMethod';

interface AddPaymentMethodButtonProps {
  topBorder?: boolean;
  disabled?: boolean;
  paymentDetails?: RecurringPaymentDetails;
  onSuccessfulCapture?: () => void;
}

/** The last row of a list of saved cards. */
export function AddPaymentMethodButton({ topBorder, disabled, ...options }: AddPaymentMethodButtonProps) {
  const { colors } = useZudTheme();
  const { isPreparing, add } = useAddPaymentMethod(options);

  return (
    <Pressable
      testID={TEST_IDS.AddPaymentMethodButton_Pressable}
      role="button"
      disabled={disabled || isPreparing}
      onPress={add}
      style={({ pressed }) => [
        styles.row,
        topBorder && { borderColor: colors.borderGray, borderTopWidth: StyleSheet.hairlineWidth },
        pressed && styles.pressed,
      ]}
    >
      <Icon name="plus" loading={isPreparing} size={24} iconColor={colors.accentText} style={styles.icon} />
      <EkText.Bold testID={TEST_IDS.AddPaymentMethodButton_EkText_AddPayment} size={16}>
        Add new payment method
      </EkText.Bold>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  icon: { width: 50, textAlign: 'center' },
  pressed: { opacity: 0.6 },
});
