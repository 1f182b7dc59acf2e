import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { Deal } from '@/features/deals/Deal';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { useRedeemDeal } from './useRedeemDeal';

/** Gives the way to the sign-up for a plan, where the deal's code counts. */
export function useSignUpWithDeal(deal: Deal) {
  const navigation = useRootNavigation();
  const { redeemInBackground } = useRedeemDeal();

  return (params?: PlanSignUpParams) => {
    // A second tap comes while the deal is on its way out.
    if (!navigation.isFocused()) return;
    redeemInBackground(deal);
    navigation.goBack();
    navigation.navigate(ERootScreens.PlanRoot, {
      screen: 'Plan Sign Up',
      params: { dealCode: deal.deal_code__c ?? undefined, ...params },
    });
  };
}
