import { StyleSheet, View } from 'react-native';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { LoyaltyTab } from '@/customer/loyalty/LoyaltyTab';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { ZudButtonWide } from '@/ui';
import { LoyaltyRewardTierCard } from './LoyaltyRewardTierCard';

export function LoyaltyRewardsTab() {
  const { rewardTiers, loyaltyBalance } = useLoyaltyContext();
  const texts = useLoyaltyDynamicText();
  const { navigate } = useRootNavigation();

  return (
    <LoyaltyTab>
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        size="md"
        iconLeft="information"
        label={texts.LOYALTY_HOW_IT_WORKS_BUTTON}
        onPress={() => navigate(ERootScreens.LoyaltyRewardsRoot, { screen: 'HowItWorks', params: undefined })}
      />
      <View style={styles.tiers}>
        {rewardTiers?.map(rewardTier => (
          <LoyaltyRewardTierCard
            key={rewardTier.id}
            rewardTier={rewardTier}
            loyaltyBalance={loyaltyBalance}
            onRedeemClick={params => navigate(ERootScreens.LoyaltyRewardsRoot, { screen: 'Redeem', params })}
          />
        ))}
      </View>
    </LoyaltyTab>
  );
}

const styles = StyleSheet.create({ tiers: { width: '100%', gap: 16, marginTop: 24 } });
