import { getStripeBaseTierUnitAmountInCents } from '@/common';
import { isRecurring, keepPrices } from '@/features/products/keepPrices';
import type { Product, ProductPrice } from '@/features/products/Product';

export interface PlanOffer {
  products?: Product[];
  isOffered: (price: ProductPrice) => boolean;
}

/** The plans on offer: all of them, or to a member who wants to pay less only what costs less each time. */
export function getPlanOffer(products: Product[] | undefined, downgradeFromPrice: ProductPrice | null): PlanOffer {
  if (!downgradeFromPrice) return { products, isOffered: () => true };

  const presentAmount = getStripeBaseTierUnitAmountInCents(downgradeFromPrice.metadata);
  const isOffered = (price: ProductPrice) =>
    isRecurring(price) && getStripeBaseTierUnitAmountInCents(price.metadata) < presentAmount;
  return { products: products && keepPrices(products, isOffered), isOffered };
}
