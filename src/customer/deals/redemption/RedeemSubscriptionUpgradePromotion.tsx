import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import type { RedemptionProps } from './DealRedemptionPicker';
import { RedeemNowButton } from './RedeemNowButton';
import { useRedeemDeal } from './useRedeemDeal';

/** Leads members to the plans that they can move to with the deal. */
export function RedeemSubscriptionUpgradePromotion({ deal }: Pick<RedemptionProps, 'deal'>) {
  const navigation = useRootNavigation();
  const { redeemInBackground } = useRedeemDeal();

  const upgrade = () => {
    redeemInBackground(deal);
    navigation.goBack();
    const params = { dealCode: deal.deal_code__c ?? undefined, subscriptionUpgradeDealId: deal.id };
    navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params });
  };

  return <RedeemNowButton customText={deal.custom_button_text} onPress={upgrade} />;
}
