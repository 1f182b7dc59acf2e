import { type RouteProp, useRoute } from '@react-navigation/native';
import { EBrandingImage } from '@/common';
import { EkLoadingScreen } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import type { LoyaltyRewardsParamList } from '@/customer/routes/LoyaltyRewardsParamList';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EmptyViewPlaceholder, OldZudFooter, ZudButtonWide, ZudInformationalScreenLayout } from '@/ui';
import { useRedeemLoyaltyPoints } from './useRedeemLoyaltyPoints';

export function LoyaltyRedeemScreen() {
  const { id } = useRoute<RouteProp<LoyaltyRewardsParamList, 'Redeem'>>().params;
  const rewardTier = useLoyaltyContext().rewardTiers?.find(tier => tier.id === id);
  const texts = useLoyaltyDynamicText();
  const { handleRedeemClick, redeeming } = useRedeemLoyaltyPoints();
  if (!rewardTier) return <NoReward />;

  const points = rewardTier.points_required ?? 0;
  const pointsName = points === 1 ? texts.POINTS_NAME_SINGULAR_LOWERCASE : texts.POINTS_NAME_PLURAL_LOWERCASE;

  return (
    <ZudInformationalScreenLayout
      bannerImageUrl={rewardTier.redemption_option_main_image ?? undefined}
      title={rewardTier.display_name ?? ''}
      body={rewardTier.reward_description ?? ''}
      bodyPaddingHorizontal={24}
    >
      <OldZudFooter>
        <ZudButtonWide
          colorType="accent"
          size="md"
          label={`${texts.LOYALTY_REDEEM_BUTTON} ${points} ${pointsName}`}
          loading={redeeming}
          disabled={redeeming}
          onPress={() => handleRedeemClick(rewardTier)}
        />
      </OldZudFooter>
    </ZudInformationalScreenLayout>
  );
}

function NoReward() {
  const { rewardTiers, isLoyaltyMissing, refreshLoyalty } = useLoyaltyContext();
  // A link may be older than the rewards.
  if (rewardTiers) {
    return <EmptyViewPlaceholder brandImage={EBrandingImage.Generic} title="This reward is no longer available." />;
  }
  return isLoyaltyMissing ? <SomethingWentWrongScreen retry={refreshLoyalty} /> : <EkLoadingScreen />;
}
