import { useAnimationContext, useModal } from '@/core';
import type { Deal } from '@/features/deals/Deal';
import { useAction } from '@/ui';
import { RedeemNowButton } from './RedeemNowButton';
import { useRedeemDeal } from './useRedeemDeal';

interface LimitedRedemptionButtonProps {
  deal: Deal;
  afterDealRedeemed: () => void;
}

/** For deals that are used up by redeeming them: it asks first. */
export function LimitedRedemptionButton({ deal, afterDealRedeemed }: LimitedRedemptionButtonProps) {
  const { confirm } = useModal();
  const { playAnimation } = useAnimationContext();
  const { redeem } = useRedeemDeal();

  const redemption = useAction(async () => {
    await redeem(deal);
    const animation = deal.onRedeemAnimation?.key;
    if (animation) playAnimation(animation);
    afterDealRedeemed();
  }, 'We could not redeem this deal. Please try again.');

  const ask = () =>
    confirm({
      headerText: 'Redeem deal?',
      message: 'Please confirm that you would like to redeem this deal.',
      onConfirm: () => redemption.run(),
    });

  return <RedeemNowButton loading={redemption.isBusy} customText={deal.custom_button_text} onPress={ask} />;
}
