import { openPayPerWash } from '@/customer/popups/openPromotion';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useAction } from '@/ui';
import type { RedemptionProps } from './DealRedemptionPicker';
import { RedeemNowButton } from './RedeemNowButton';
import { useRedeemDeal } from './useRedeemDeal';

/** Leads to a single wash, where the deal's code counts. */
export function RedeemWashPromotionButton({ deal }: Pick<RedemptionProps, 'deal'>) {
  const navigation = useRootNavigation();
  const { redeemIfNew } = useRedeemDeal();

  const redemption = useAction(async () => {
    await redeemIfNew(deal);
    // Whoever has left the deal meanwhile wants something else.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    openPayPerWash(navigation, deal.deal_code__c);
  }, 'We could not redeem this deal. Please try again.');

  return (
    <RedeemNowButton
      loading={redemption.isBusy}
      customText={deal.custom_button_text}
      onPress={() => redemption.run()}
    />
  );
}
