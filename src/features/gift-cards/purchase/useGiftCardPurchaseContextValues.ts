import type { GiftCardSaleHost } from './GiftCardPurchaseContext';
import { useGetGiftCardPromotions } from './useGetGiftCardPromotions';
import { type GiftCardPurchaseSelections, useGiftCardPurchaseSelections } from './useGiftCardPurchaseSelections';

type GiftCardSaleSetup = GiftCardSaleHost & { initialSelections?: GiftCardPurchaseSelections };

/** What the steps of a gift card sale share, as long as the navigator around them is there. */
export function useGiftCardPurchaseContextValues({ initialSelections, ...host }: GiftCardSaleSetup) {
  const promotions = useGetGiftCardPromotions();
  const selections = useGiftCardPurchaseSelections(initialSelections);

  return {
    ...host,
    ...promotions,
    ...selections,
    /** Clears everything, the initial selections too. */
    refreshWizard: () => selections.resetPurchaseSelections(),
  };
}
