import type { StripePromotionCode } from '@/common';
import type { PromotionDetails } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import type { Product, ProductPrice } from '@/features/products/Product';
import type { PlanOffer } from './getPlanOffer';

/** The chosen plan, and what holds for its price only. */
export interface PlanChoice {
  baseProduct: Product | null;
  /** The larger plan that is sold on top of the base plan, and goes before it. */
  upsellProduct: Product | null;
  price: ProductPrice | null;
  promoCode: StripePromotionCode | null;
  promotionDetails?: PromotionDetails | null;
  /** The promo code that went with another price, until it is known whether it holds for this one too. */
  formerPromoCode: string | null;
  /** In capitals. They are tried by themselves no more, whichever price is chosen. */
  removedPromoCodes: string[];
  /** The member knows that their promo code ends with this price. */
  acceptedCheckoutWarning: boolean;
}

export const NOTHING_CHOSEN: PlanChoice = {
  baseProduct: null,
  upsellProduct: null,
  price: null,
  promoCode: null,
  formerPromoCode: null,
  removedPromoCodes: [],
  acceptedCheckoutWarning: false,
};

export const getChosenProduct = ({ upsellProduct, baseProduct }: PlanChoice) => upsellProduct ?? baseProduct;

export function chooseProduct(choice: PlanChoice, product: Product | null): PlanChoice {
  const isSame = product?.id === getChosenProduct(choice)?.id;
  return holdProduct({ ...dropPromoCode(choice), price: isSame ? choice.price : null }, product);
}

export function dropUpsellProduct(choice: PlanChoice): PlanChoice {
  return { ...dropPromoCode(choice), upsellProduct: null, price: null };
}

export function choosePrice(choice: PlanChoice, price: ProductPrice | null): PlanChoice {
  return { ...(price?.id === choice.price?.id ? choice : dropPromoCode(choice)), price };
}

/** The details belong to the code before, until they are set for this one. */
export function choosePromoCode(choice: PlanChoice, promoCode: StripePromotionCode | null): PlanChoice {
  const isSame = promoCode?.stripe_promotion_code_id === choice.promoCode?.stripe_promotion_code_id;
  return { ...choice, promoCode, formerPromoCode: null, promotionDetails: isSame ? choice.promotionDetails : null };
}

export function removePromoCode(choice: PlanChoice): PlanChoice {
  const removed = choice.promoCode ? [choice.promoCode.code.toUpperCase()] : [];
  return { ...choosePromoCode(choice, null), removedPromoCodes: [...choice.removedPromoCodes, ...removed] };
}

/** Where there is only one plan or price, nobody needs to choose it. */
export function chooseOnlyOffers(choice: PlanChoice, { products, isOffered }: PlanOffer): PlanChoice {
  const product = getChosenProduct(choice) ?? getOnly(products);
  if (!product) return { ...choice, price: null };
  const price = choice.price ?? getOnly(product.prices.filter(isOffered));
  return { ...(getChosenProduct(choice) ? choice : holdProduct(choice, product)), price };
}

function dropPromoCode(choice: PlanChoice): PlanChoice {
  return {
    ...choice,
    promoCode: null,
    promotionDetails: null,
    formerPromoCode: choice.promoCode?.code ?? choice.formerPromoCode,
    acceptedCheckoutWarning: false,
  };
}

/** The base plan stays while a larger one is chosen in its place. */
function holdProduct(choice: PlanChoice, product: Product | null): PlanChoice {
  return product?.is_upsell
    ? { ...choice, upsellProduct: product }
    : { ...choice, upsellProduct: null, baseProduct: product };
}

function getOnly<Item>(items: readonly Item[] = []): Item | null {
  return (items.length === 1 && items[0]) || null;
}
