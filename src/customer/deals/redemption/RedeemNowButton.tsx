import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, EkTouchablePrimary } from '@/ui';

interface RedeemNowButtonProps {
  onPress: () => unknown;
  loading?: boolean;
  /** "Redeem Now" unless given. */
  customText?: string | null;
}

export function RedeemNowButton({ onPress, loading = false, customText }: RedeemNowButtonProps) {
  const { colors } = useZudTheme();
  return (
    <EkTouchablePrimary testID={TEST_IDS.RedeemNowButton_Button} disabled={loading} onPress={onPress}>
      <View style={[styles.coupon, { borderColor: colors.primary }]}>
        {loading && <ActivityIndicator accessibilityLabel="Loading" size={18} color={colors.primary} />}
        <EkText.Medium style={[styles.label, { color: colors.primary }]}>{customText || 'Redeem Now'}</EkText.Medium>
      </View>
    </EkTouchablePrimary>
  );
}

const styles = StyleSheet.create({
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    padding: 8,
    borderWidth: 2,
    borderStyle: 'dashed',
  },
  label: { flexShrink: 1, textAlign: 'center' },
});
