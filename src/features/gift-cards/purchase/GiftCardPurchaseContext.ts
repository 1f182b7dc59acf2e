import type { EConfigurableText, EGiftCardPurchaseType } from '@/common';
import { initializeContext } from '@/core';
import type { useGiftCardPurchaseContextValues } from './useGiftCardPurchaseContextValues';

/** What the app around the steps of a gift card sale sees to. */
export interface GiftCardSaleHost {
  /** The keys of what is said once the card is sold. */
  getGiftCardPurchaseSuccessModalText: (purchaseType: EGiftCardPurchaseType | undefined) => {
    headerKey: EConfigurableText;
    bodyKey: EConfigurableText;
  };
  goToSelectPromotionScreen: () => void;
  /** With `replace` the step takes the place of the present one. */
  goToRecipientInfoScreen: (replace?: boolean) => void;
  goToPaymentScreen: () => void;
  /** Only where cards are reloaded. */
  goToReloadScreen?: (replace?: boolean) => void;
  /** Leaves the steps. */
  onPurchaseComplete: () => void;
}

export const [GiftCardPurchaseContext, useGiftCardPurchaseContext, GiftCardPurchaseContextProvider] =
  initializeContext<ReturnType<typeof useGiftCardPurchaseContextValues>>('Gift Card Purchase');
