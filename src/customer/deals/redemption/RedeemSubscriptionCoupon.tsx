import type { RedemptionProps } from './DealRedemptionPicker';
import { RedeemNowButton } from './RedeemNowButton';
import { useSignUpWithDeal } from './useSignUpWithDeal';

export function RedeemSubscriptionCoupon({ deal }: Pick<RedemptionProps, 'deal'>) {
  const signUp = useSignUpWithDeal(deal);
  return <RedeemNowButton customText={deal.custom_button_text} onPress={() => signUp()} />;
}
