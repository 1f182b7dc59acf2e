import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import type { LoyaltyRewardsParamList } from '@/customer/routes/LoyaltyRewardsParamList';
import { OldZudFooter, ZudButtonWide, ZudInformationalScreenLayout } from '@/ui';
import { useRedeemLoyaltyPoints } from './useRedeemLoyaltyPoints';

export function LoyaltyRedeemScreen() {
  const { id } = useRoute<RouteProp<LoyaltyRewardsParamList, 'Redeem'>>().params;
  const rewardTier = useLoyaltyContext().rewardTiers?.find(tier => tier.id === id);
  const texts = useLoyaltyDynamicText();
  const { handleRedeemClick, redeeming } = useRedeemLoyaltyPoints();

  const points = rewardTier?.points_required ?? 0;
  const pointsName = points === 1 ? texts.POINTS_NAME_SINGULAR_LOWERCASE : texts.POINTS_NAME_PLURAL_LOWERCASE;

  return (
    <ZudInformationalScreenLayout
      bannerImageUrl={rewardTier?.redemption_option_main_image ?? undefined}
      title={rewardTier?.display_name ?? ''}
      body={rewardTier?.reward_description ?? ''}
      bodyPaddingHorizontal={24}
    >
      <OldZudFooter>
        <ZudButtonWide
          colorType="accent"
          size="md"
          label={rewardTier ? `${texts.LOYALTY_REDEEM_BUTTON} ${points} ${pointsName}` : texts.LOYALTY_REDEEM_BUTTON}
          loading={redeeming}
          disabled={redeeming || !rewardTier}
          onPress={() => rewardTier && handleRedeemClick(rewardTier)}
        />
      </OldZudFooter>
    </ZudInformationalScreenLayout>
  );
}
