import type { StripeSubscription } from '@/core';
import type { ProductPrice } from '@/features/products/Product';

/** The item of a membership that bills the given price, for one or several. */
export function findPlanItem({ items }: StripeSubscription, price: ProductPrice | undefined) {
  return price && items.data.find(item => item.price?.id === price.stripe_price_id);
}
