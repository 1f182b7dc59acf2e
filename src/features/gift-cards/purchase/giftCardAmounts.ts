import type { GiftCardPurchaseSelections } from './useGiftCardPurchaseSelections';

/** What the card will be worth, in cents. */
export function getGiftCardValue({ promotion, giftAmount }: GiftCardPurchaseSelections) {
  return promotion?.value_cents ?? giftAmount ?? 0;
}

/** What it costs, in cents. */
export function getGiftCardPrice({ promotion, giftAmount }: GiftCardPurchaseSelections) {
  return promotion?.purchase_price_cents || giftAmount || 0;
}
