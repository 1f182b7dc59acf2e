import { EPromotionType } from './EPromotionType';
import type { PrepaidWashPromotion } from './PrepaidPromotion';
import { calculatePromotionType, getWashTypePrice, type WashTypePricing } from './washPromotionPrices';

export enum EDiscountStyle {
  Strikethrough = 'Strikethrough',
}

export interface DiscountRowText {
  text: string;
  style?: EDiscountStyle;
}

/** What a wash book offers, in runs of text for one line: "3 washes x ", "$10.00 " struck through, "$8.50". */
export function getDiscoutnRowText({
  promotion,
  washType,
  quantity,
  discountedPrice,
  totalWashes,
}: {
  promotion: Omit<PrepaidWashPromotion, 'prepaidPromotionDetail'>;
  washType: WashTypePricing;
  quantity: number;
  discountedPrice: number;
  totalWashes: number;
}): DiscountRowText[] {
  const washPrice = getWashTypePrice(washType);
  if (washPrice === undefined) return [];

  const fullPrice = dollars(washPrice);
  const struckOut = { text: `${fullPrice} `, style: EDiscountStyle.Strikethrough };
  const bought = washes(promotion.purchase_quantity, quantity);
  const added = washes(promotion.promotion_quantity, quantity);

  switch (calculatePromotionType(promotion)) {
    case EPromotionType.BuyXGetY:
      return [{ text: `${bought} x ${fullPrice} plus ${added} free` }];
    case EPromotionType.BuyXForY:
    case EPromotionType.BuyXAtY:
      return [{ text: `${bought} x ` }, struckOut, { text: dollars(discountedPrice / totalWashes) }];
    case EPromotionType.BuyXGetYAtZOff: {
      const reduced = washPrice * (1 - (promotion.percent_off ?? 0) / 100);
      return [{ text: `${bought} x ${fullPrice} plus ${added} x ` }, struckOut, { text: `$ ${reduced.toFixed(2)} ` }];
    }
  }
}

function washes(perBook: number | null | undefined, quantity: number) {
  const count = (perBook ?? 0) * quantity;
  return `${count} ${count > 1 ? 'washes' : 'wash'}`;
}

function dollars(amount: number) {
  return `$${amount.toFixed(2)}`;
}
