import { StyleSheet, View } from 'react-native';
import { toDisplayDate } from '@/common';
import { useZudTheme } from '@/core';
import { formatPrice } from '@/features/plans/picker/formatPrice';
import { EkText } from '@/ui';
import type { ReferralActivity } from './ReferralActivity';

export function ReferralActitivtyItem({ referral }: { referral: ReferralActivity }) {
  const { colors } = useZudTheme();
  const { referee, createddate, discount__c } = referral;

  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <EkText.Bold size={16} style={{ flexShrink: 1, color: colors.primary }}>
          {referee?.name}
        </EkText.Bold>
        <EkText size={12}>{toDisplayDate(createddate)}</EkText>
      </View>
      <EkText.Bold size={12}>Redeemed ${discount__c ? formatPrice(discount__c) : 0}</EkText.Bold>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 4, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
