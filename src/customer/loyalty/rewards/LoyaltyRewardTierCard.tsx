import { StyleSheet, View } from 'react-native';
import { LoyaltyListItemCard } from '@/customer/loyalty/LoyaltyListItemCard';
import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';
import { PointsWithIcon } from '@/customer/loyalty/PointsWithIcon';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { useGetDeviceType, ZudImagePill, ZudListItemActionButton, ZudText } from '@/ui';

interface LoyaltyRewardTierCardProps {
  rewardTier: LoyaltyRewardTier;
  loyaltyBalance: number;
  /** Without it the card only names the reward and its price. */
  onRedeemClick?: (reward: { id: number; title?: string }) => void;
}

export function LoyaltyRewardTierCard({ rewardTier, loyaltyBalance, onRedeemClick }: LoyaltyRewardTierCardProps) {
  const { id, display_name, redeemed_title, redemption_option_icon_image } = rewardTier;
  const price = rewardTier.points_required ?? 0;
  const { isTablet } = useGetDeviceType();
  const { LOYALTY_REDEEM_BUTTON } = useLoyaltyDynamicText();
  const iconHeight = isTablet ? 20 : 16;

  return (
    <LoyaltyListItemCard>
      <View style={[styles.reward, { maxWidth: onRedeemClick ? '50%' : '70%' }]}>
        {!!redemption_option_icon_image && <ZudImagePill source={{ uri: redemption_option_icon_image }} />}
        <View style={styles.texts}>
          {onRedeemClick && <PointsWithIcon points={price} height={iconHeight} />}
          <ZudText.BodySm color={onRedeemClick ? 'info' : 'text'}>{display_name}</ZudText.BodySm>
        </View>
      </View>
      {!onRedeemClick && <PointsWithIcon points={price} height={iconHeight} color="info" fontWeight="bold" />}
      {onRedeemClick && loyaltyBalance >= price && (
        <ZudListItemActionButton
          label={LOYALTY_REDEEM_BUTTON}
          accessibilityLabel={`${LOYALTY_REDEEM_BUTTON} ${display_name ?? ''}`}
          onPress={() => onRedeemClick({ id, title: redeemed_title ?? undefined })}
        />
      )}
    </LoyaltyListItemCard>
  );
}

const styles = StyleSheet.create({
  reward: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flexShrink: 1, gap: 2 },
});
