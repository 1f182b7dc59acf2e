import type { EGiftCardPurchaseType, EGiftCardTypeId } from '@/common';
import { useOwnedState } from '@/core';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';

/** What a buyer has chosen so far. A promotion or an amount sets the price, never both. */
export interface GiftCardPurchaseSelections {
  purchaseType?: EGiftCardPurchaseType;
  promotion?: GiftCardPromotion;
  /** In cents. */
  giftAmount?: number;

  /** Of a digital card, which the recipient gets by e-mail. */
  recipientName?: string;
  recipientEmail?: string;
  personalMessage?: string;

  /** Of the physical card that is sold, or of the one that is reloaded. */
  giftCardCode?: string;
  giftCardType?: EGiftCardTypeId;
  /** The card to reload, as it was found. */
  existingGiftCardData?: { giftCardId: number | string; balanceInCents: number };
}

/** Merged into the selections, it clears the sale before. */
export const _NO_GIFT_CARD_PURCHASE_SELECTIONS: GiftCardPurchaseSelections = {
  purchaseType: undefined,
  promotion: undefined,
  giftAmount: undefined,
  recipientName: undefined,
  recipientEmail: undefined,
  personalMessage: undefined,
  giftCardCode: undefined,
  giftCardType: undefined,
  existingGiftCardData: undefined,
};

/** Another `sale` begins with the initial selections. */
export function useGiftCardPurchaseSelections(initialSelections: GiftCardPurchaseSelections = {}, sale?: unknown) {
  const [purchaseSelections, setSelections] = useOwnedState<GiftCardPurchaseSelections>(sale, {
    ..._NO_GIFT_CARD_PURCHASE_SELECTIONS,
    ...initialSelections,
  });
  const mergePurchaseSelections = (changes: GiftCardPurchaseSelections) =>
    setSelections(selections => ({ ...selections, ...changes }));
  return {
    purchaseSelections,
    mergePurchaseSelections,
    /** Clears all but what is given. */
    resetPurchaseSelections: (selections: GiftCardPurchaseSelections = {}) =>
      mergePurchaseSelections({ ..._NO_GIFT_CARD_PURCHASE_SELECTIONS, ...selections }),
  };
}
