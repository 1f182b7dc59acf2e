import { Pressable, StyleSheet } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';

interface PaymentFailedIndicatorProps {
  openPaymentSelector: () => void;
  isPayingInvoice: boolean;
}

/** Stands above a plan whose last payment has failed, and leads to the next attempt. */
export function PaymentFailedIndicator({ openPaymentSelector, isPayingInvoice }: PaymentFailedIndicatorProps) {
  const { colors } = useZudTheme();
  return (
    <Pressable
      testID={TEST_IDS.PaymentFailedIndicator_Pressable}
      role="button"
      disabled={isPayingInvoice}
      onPress={openPaymentSelector}
      style={[styles.bar, { backgroundColor: colors.white, borderColor: colors.error }]}
    >
      <Icon
        testID={TEST_IDS.PaymentFailedIndicator_MaterialCommunityIcons_Alert}
        name="alert-circle"
        iconColor={colors.error}
      />
      <EkText.Bold
        testID={TEST_IDS.PaymentFailedIndicator_EkText_PaymentFailed}
        size={16}
        style={[styles.text, { color: colors.errorText }]}
      >
        Payment Failed
      </EkText.Bold>
      {isPayingInvoice ? (
        <Icon name="" loading size={20} />
      ) : (
        <EkText.Bold testID={TEST_IDS.PaymentFailedIndicator_EkText_TapToRetry} style={{ color: colors.accentText }}>
          Tap to retry
        </EkText.Bold>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
  },
  text: { flex: 1 },
});
