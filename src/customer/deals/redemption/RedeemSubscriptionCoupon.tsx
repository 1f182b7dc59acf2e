import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import type { RedemptionProps } from './DealRedemptionPicker';
import { RedeemNowButton } from './RedeemNowButton';
import { useRedeemDeal } from './useRedeemDeal';

/** Leads to the sign-up for a plan, where the deal's code counts. */
export function RedeemSubscriptionCoupon({ deal }: Pick<RedemptionProps, 'deal'>) {
  const navigation = useRootNavigation();
  const { redeemInBackground } = useRedeemDeal();

  const signUp = () => {
    redeemInBackground(deal);
    navigation.goBack();
    const params = { dealCode: deal.deal_code__c ?? undefined };
    navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params });
  };

  return <RedeemNowButton customText={deal.custom_button_text} onPress={signUp} />;
}
