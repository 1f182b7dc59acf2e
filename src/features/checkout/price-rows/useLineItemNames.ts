import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

/** What the tenant calls the lines of a checkout. */
export function useLineItemNames() {
  const text = useConfigurableText();
  return {
    wallet: text(EConfigurableText.WalletName, 'Gift Card'),
    prepaidWash: text(EConfigurableText.PrepaidWashesName, 'Prepaid Wash'),
    tip: text(EConfigurableText.TipCheckoutScreenLineItemLabel, 'Tip'),
    getSurcharge: (percent: number) =>
      text(EConfigurableText.SurchargeLineItemLabel, 'Credit Card Surcharge ([surchargePercentage]%)').replace(
        '[surchargePercentage]',
        String(percent),
      ),
  };
}
