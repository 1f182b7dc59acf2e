import { StyleSheet, View } from 'react-native';
import { useConfigurableText, useZudTheme } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { getBalanceTitle } from '@/features/loyalty/getBalanceTitle';
import { EkText } from '@/ui';
import { LoyaltyBalance } from './LoyaltyBalance';
import { LARGEST_TEXT } from './pointsTexts';

/** Only the balance. */
export function LoyaltyPointsSummaryCondensed() {
  const { colors } = useZudTheme();
  const { loyaltyConfig } = useLoyaltyContext();
  const title = getBalanceTitle(useConfigurableText(), loyaltyConfig?.points_name_plural || 'points');
  return (
    <View style={styles.row}>
      <EkText.Bold
        size={16}
        maxFontSizeMultiplier={LARGEST_TEXT}
        style={{ color: colors.white, textTransform: 'capitalize' }}
      >
        {title}
      </EkText.Bold>
      <LoyaltyBalance />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
