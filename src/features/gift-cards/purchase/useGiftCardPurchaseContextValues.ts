import type { GiftCardSaleHost } from './GiftCardPurchaseContext';
import { useGetGiftCardPromotions } from './useGetGiftCardPromotions';
import { type GiftCardPurchaseSelections, useGiftCardPurchaseSelections } from './useGiftCardPurchaseSelections';

type GiftCardSaleSetup = GiftCardSaleHost & {
  initialSelections?: GiftCardPurchaseSelections;
  /** Another one for each customer, where staff serve one after the other: nothing of one is left for the next. */
  sale?: unknown;
};

/** What the steps of a gift card sale share, as long as the navigator around them is there. */
export function useGiftCardPurchaseContextValues({ initialSelections, sale, ...host }: GiftCardSaleSetup) {
  const promotions = useGetGiftCardPromotions();
  const selections = useGiftCardPurchaseSelections(initialSelections, sale);

  return {
    ...host,
    ...promotions,
    ...selections,
    /** Clears everything, the initial selections too. */
    refreshWizard: () => selections.resetPurchaseSelections(),
  };
}
