import { DevLogger, openWebBrowserAsync, TEST_IDS } from '@/core';
import { useReplaceUrlCustomer } from '@/customer/links/useReplaceUrlCustomer';
import { EkGoToButton } from '@/ui';
import type { RedemptionProps } from './DealRedemptionPicker';
import { useRedeemDeal } from './useRedeemDeal';

/** Leads to a page of the web. */
export function UrlDealButton({ deal }: Pick<RedemptionProps, 'deal'>) {
  const { deal_url__c: url, custom_button_text } = deal;
  const replaceUrl = useReplaceUrlCustomer();
  const { redeemInBackground } = useRedeemDeal();
  if (!url) {
    DevLogger.error('Cannot have deal type url if url is undefined');
    return null;
  }

  const open = () => {
    if (!/^https?:\/\//.test(url)) return DevLogger.error('Deal url is missing proper protocol prefix');
    redeemInBackground(deal);
    return openWebBrowserAsync(replaceUrl(url)).catch(() => {
      // Reported, and the button is still there to try again.
    });
  };

  return (
    <EkGoToButton testID={TEST_IDS.UrlDealButton_EkGoToButton_RedeemDeal} onPress={open}>
      {custom_button_text || 'Learn More'}
    </EkGoToButton>
  );
}
