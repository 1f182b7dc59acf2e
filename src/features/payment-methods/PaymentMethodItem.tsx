import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';
import type { PaymentMethod } from './PaymentMethodsContext';
import { useGetPaymentMethodDetails } from './useGetPaymentMethodDetails';

interface PaymentMethodItemProps {
  paymentMethod: PaymentMethod;
  /** What stands at the end of the row. */
  right?: ReactNode;
  isLast?: boolean;
  /** For a card that can be chosen among others: whether it is. Those that aren't are dimmed. */
  isChosen?: boolean;
  /** Without it the row is only read. */
  onPress?: () => void;
}

/** A saved card in a list. */
export function PaymentMethodItem({ paymentMethod, right, isLast, isChosen, onPress }: PaymentMethodItemProps) {
  const { colors } = useZudTheme();
  const { CardImage, cardName, cardExpiryDate } = useGetPaymentMethodDetails(paymentMethod);
  const canChoose = isChosen !== undefined;

  return (
    <Pressable
      testID={TEST_IDS.PaymentMethodsListView_Pressable}
      role={canChoose ? 'radio' : onPress ? 'button' : undefined}
      aria-checked={isChosen}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderColor: colors.borderGray, borderBottomWidth: isLast ? 0 : StyleSheet.hairlineWidth },
        (pressed || isChosen === false) && styles.dimmed,
      ]}
    >
      {CardImage}
      <View style={styles.text}>
        <EkText.Bold testID={TEST_IDS.PaymentMethodsListView_EkText_Last4} size={16}>
          {cardName}
        </EkText.Bold>
        {cardExpiryDate && (
          <EkText testID={TEST_IDS.PaymentMethodsListView_EkText_Exp} size={14}>
            {`Expires ${cardExpiryDate}`}
          </EkText>
        )}
      </View>
      {right}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 10 },
  text: { flex: 1 },
  dimmed: { opacity: 0.6 },
});
