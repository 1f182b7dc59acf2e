import { View } from 'react-native';
import { formatCurrency } from '@/common';
import { ZudButtonWide, ZudContainer, ZudText } from '@/ui';

interface PaymentOptionsProps {
  /** In dollars. */
  total: number;
  loading: boolean;
  showCashOption: boolean;
  handleCashSelected: () => unknown;
  /** By card. */
  handleCheckout: () => unknown;
}

/** What is due, and the ways to pay it. */
export function PaymentOptions({
  total,
  loading,
  showCashOption,
  handleCashSelected,
  handleCheckout,
}: PaymentOptionsProps) {
  return (
    <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center', gap: 12 }}>
      <ZudContainer flexDirection="row" justifyContent="space-between">
        <ZudText.BodyLg fontWeight="bold">Total</ZudText.BodyLg>
        <ZudText.BodyLg fontWeight="bold">{formatCurrency(total)}</ZudText.BodyLg>
      </ZudContainer>
      {showCashOption && (
        <ZudButtonWide
          buttonType="outlined"
          iconLeft="cash"
          label="Pay with cash"
          loading={loading}
          disabled={loading}
          onPress={handleCashSelected}
        />
      )}
      <ZudButtonWide
        buttonType="filled"
        iconLeft="credit-card"
        label="Pay with card"
        loading={loading}
        disabled={loading}
        onPress={handleCheckout}
      />
    </View>
  );
}
