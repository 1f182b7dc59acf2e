import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { isRedeemed } from '@/customer/deals/redemptions';
import { EkText } from '@/ui';
import type { RedemptionProps } from './DealRedemptionPicker';
import { LimitedRedemptionButton } from './LimitedRedemptionButton';

export function RedemptionCode({ deal, isRevealed, reveal }: RedemptionProps) {
  const { colors } = useZudTheme();
  if (!isRevealed && !isRedeemed(deal)) return <LimitedRedemptionButton deal={deal} afterDealRedeemed={reveal} />;

  return (
    <View style={[styles.coupon, { borderColor: colors.primary }]}>
      <EkText.Bold testID={TEST_IDS.RedemptionCode_EkText} selectable size={36} style={styles.code}>
        {deal.deal_code__c}
      </EkText.Bold>
    </View>
  );
}

const styles = StyleSheet.create({
  coupon: { width: '90%', alignSelf: 'center', padding: 8, borderWidth: 2, borderStyle: 'dashed' },
  code: { textAlign: 'center' },
});
