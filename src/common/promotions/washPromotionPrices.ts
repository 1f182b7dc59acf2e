import { EPromotionType } from './EPromotionType';
import type { PrepaidWashPromotion } from './PrepaidPromotion';

type WashBook = Omit<PrepaidWashPromotion, 'prepaidPromotionDetail'>;

/** What a wash type costs. All prices are in dollars. */
export interface WashTypePricing {
  /** The prices of the site's price group. */
  washTypePrices?: { price?: number | null }[] | null;
  /** The list price. */
  price__c?: number | null;
}

export function getWashTypePrice(washType: WashTypePricing | null | undefined): number | undefined {
  const price = washType?.washTypePrices?.[0]?.price ?? washType?.price__c;
  // It may come as text.
  return price == null ? undefined : Number(price);
}

export function calculatePromotionType({ amount, percent_off, promotion_quantity }: WashBook): EPromotionType {
  if (amount) return EPromotionType.BuyXForY;
  if (!percent_off) return EPromotionType.BuyXGetY;
  return promotion_quantity ? EPromotionType.BuyXGetYAtZOff : EPromotionType.BuyXAtY;
}

export function getNumberOfWashesTotal(quantity: number, promotion: WashBook | null | undefined): number {
  return ((promotion?.promotion_quantity ?? 0) + (promotion?.purchase_quantity ?? 0)) * quantity;
}

/** What so many wash books cost, in dollars. A single book costs whole cents. */
export function getTotalPriceBasedOnPromotionType(washPrice: number, quantity: number, promotion: WashBook): number {
  const bookPrice = BOOK_PRICES[calculatePromotionType(promotion)](washPrice, promotion);
  return (Math.round(bookPrice * 100) * quantity) / 100;
}

const BOOK_PRICES: Record<EPromotionType, (washPrice: number, promotion: WashBook) => number> = {
  [EPromotionType.BuyXGetY]: (washPrice, { purchase_quantity }) => (purchase_quantity ?? 0) * washPrice,
  [EPromotionType.BuyXForY]: (_, { amount }) => amount ?? 0,
  [EPromotionType.BuyXAtY]: (washPrice, { purchase_quantity, percent_off }) =>
    (purchase_quantity ?? 0) * discounted(washPrice, percent_off),
  [EPromotionType.BuyXGetYAtZOff]: (washPrice, { purchase_quantity, promotion_quantity, percent_off }) =>
    (purchase_quantity ?? 0) * washPrice + (promotion_quantity ?? 0) * discounted(washPrice, percent_off),
};

function discounted(price: number, percentOff?: number | null) {
  return price - price * ((percentOff ?? 0) / 100);
}
