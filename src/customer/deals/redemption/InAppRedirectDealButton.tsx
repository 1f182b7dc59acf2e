import { DevLogger, TEST_IDS } from '@/core';
import { useInAppLink } from '@/customer/links/useInAppLink';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EkGoToButton } from '@/ui';
import type { RedemptionProps } from './DealRedemptionPicker';
import { useRedeemDeal } from './useRedeemDeal';

/** Leads to a screen of the app. */
export function InAppRedirectDealButton({ deal }: Pick<RedemptionProps, 'deal'>) {
  const navigation = useRootNavigation();
  const { internalNav } = useInAppLink();
  const { redeemInBackground } = useRedeemDeal();
  const name = deal.inAppRedirect?.name;
  if (!name) {
    DevLogger.error('Cannot have deal type of in app redirect if redirect screen is undefined');
    return null;
  }

  const open = () => {
    // A second tap comes while the deal is on its way out.
    if (!navigation.isFocused()) return;
    redeemInBackground(deal);
    internalNav({ name }, navigation);
  };

  return (
    <EkGoToButton testID={TEST_IDS.InAppRedirectDealButton_EkGoToButton} onPress={open}>
      {deal.custom_button_text || 'Learn More'}
    </EkGoToButton>
  );
}
