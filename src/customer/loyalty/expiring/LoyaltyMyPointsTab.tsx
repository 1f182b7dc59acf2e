import { StyleSheet, View } from 'react-native';
import { toMonthOrdinalDayYear } from '@/common';
import { LoyaltyListItemCard } from '@/customer/loyalty/LoyaltyListItemCard';
import { LoyaltyTab } from '@/customer/loyalty/LoyaltyTab';
import { PointsWithIcon } from '@/customer/loyalty/PointsWithIcon';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { EkText, ZudNoItemsPlaceholder, ZudText } from '@/ui';
import type { ExpiringBatch } from './getExpiringPoints';

interface LoyaltyMyPointsTabProps {
  recentlyExpiredPoints: ExpiringBatch[];
  expiringSoonPoints: ExpiringBatch[];
}

export function LoyaltyMyPointsTab({ recentlyExpiredPoints, expiringSoonPoints }: LoyaltyMyPointsTabProps) {
  const texts = useLoyaltyDynamicText();
  if (!recentlyExpiredPoints.length && !expiringSoonPoints.length) {
    return (
      <LoyaltyTab>
        <ZudNoItemsPlaceholder
          iconName="currency-usd-off"
          title={texts.LOYALTY_NO_EXPIRING_POINTS_TITLE}
          body={texts.LOYALTY_NO_EXPIRING_POINTS_BODY}
        />
      </LoyaltyTab>
    );
  }
  return (
    <LoyaltyTab>
      <Batches title="Recently expired" batches={recentlyExpiredPoints} />
      <Batches title="Expiring soon" batches={expiringSoonPoints} />
    </LoyaltyTab>
  );
}

function Batches({ title, batches }: { title: string; batches: ExpiringBatch[] }) {
  if (!batches.length) return null;
  return (
    <View style={styles.batches}>
      <ZudText.BodyMd accessibilityRole="header" color="text" fontWeight="bold" style={styles.title}>
        {title}
      </ZudText.BodyMd>
      {batches.map(({ id, expiration_date, points_remaining }) => (
        <LoyaltyMyPointsExpirableListItem key={id} date={expiration_date} points={points_remaining} />
      ))}
    </View>
  );
}

function LoyaltyMyPointsExpirableListItem({ date, points }: { date: string; points: number }) {
  return (
    <LoyaltyListItemCard style={styles.row}>
      <EkText size={16}>{toMonthOrdinalDayYear(date)}</EkText>
      <PointsWithIcon points={points} height={16} />
    </LoyaltyListItemCard>
  );
}

const styles = StyleSheet.create({
  batches: { width: '100%', marginBottom: 16 },
  title: { marginBottom: 16 },
  row: { marginBottom: 8, paddingVertical: 20, borderRadius: 4 },
});
