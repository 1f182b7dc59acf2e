import type { RedemptionProps } from './DealRedemptionPicker';
import { RedeemNowButton } from './RedeemNowButton';
import { useSignUpWithDeal } from './useSignUpWithDeal';

/** Leads members to the plans that they can move to with the deal. */
export function RedeemSubscriptionUpgradePromotion({ deal }: Pick<RedemptionProps, 'deal'>) {
  const signUp = useSignUpWithDeal(deal);
  return (
    <RedeemNowButton
      customText={deal.custom_button_text}
      onPress={() => signUp({ subscriptionUpgradeDealId: deal.id })}
    />
  );
}
