import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { toMonthOrdinalDay } from '@/common';
import { ErrorUtility, TEST_IDS } from '@/core';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { ZudListItemCard } from '@/ui';
import type { LoyaltyHistoryItem } from './buildLoyaltyHistory';
import { describeLoyaltyItem } from './describeLoyaltyItem';

export function LoyaltyHistoryListItem({ item }: { item: LoyaltyHistoryItem }) {
  const { date, points } = item;
  const { POINTS_NAME_PLURAL, POINTS_NAME_SINGULAR } = useLoyaltyDynamicText();
  const look = describeLoyaltyItem(item);
  const fault = 'fault' in look ? look.fault : undefined;

  useEffect(() => {
    if (fault) ErrorUtility.captureError(new Error(fault));
  }, [fault]);
  if ('fault' in look) return null;

  const pointsName = Math.abs(points) > 1 ? POINTS_NAME_PLURAL : POINTS_NAME_SINGULAR;
  return (
    <View testID={TEST_IDS.LoyaltyHistoryListItem_View_Ancestor} style={styles.row}>
      <ZudListItemCard
        iconName={look.iconName}
        leftLabel={look.label}
        bottomLeftLabel={toMonthOrdinalDay(date)}
        rightLabel={`${points > 0 ? '+' : ''}${points.toLocaleString()} ${pointsName}`}
        rightLabelColor={points < 0 ? 'error' : 'successDark'}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 8 } });
