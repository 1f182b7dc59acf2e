import { openPayPerWash } from '@/customer/popups/openPromotion';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useAction } from '@/ui';
import type { RedemptionProps } from './DealRedemptionPicker';
import { RedeemNowButton } from './RedeemNowButton';
import { useRedeemDeal } from './useRedeemDeal';

/** Leads to a single wash, where the deal's code counts. */
export function RedeemWashPromotionButton({ deal }: Pick<RedemptionProps, 'deal'>) {
  const navigation = useRootNavigation();
  const { redeemIfNew } = useRedeemDeal();
  const { setInitialPromoCode } = useGetWashContext();

  const redemption = useAction(async () => {
    await redeemIfNew(deal);
    // Some deals can be redeemed only once: for whoever has left this one meanwhile, its code waits for their next wash.
    if (deal.deal_code__c) setInitialPromoCode(deal.deal_code__c);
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
