import type { Price, PriceTier } from './Price';
import { getStripeBaseTierUnitAmountInCents } from './priceMetadata';

type TieredPrice = Pick<Price, 'metadata'>;

/** What the quantity costs in all, each unit at the amount of the tier it falls in. In cents. */
export function calculateTieredAmount(price: TieredPrice, quantity: number): number {
  let amount = 0;
  let covered = 0;

  for (const tier of price.metadata.Tiers ?? []) {
    if (quantity <= covered) break;
    const upTo = Math.min(quantity, lastQuantity(tier));
    amount += (tier.AmountPerUnit ?? 0) * (upTo - covered);
    covered = upTo;
  }
  return amount;
}

/** What the unit with this number costs by itself. In cents. */
export function findPriceAtQuantity(price: TieredPrice, quantity: number): number {
  const tier = price.metadata.Tiers?.find(({ UpToQuantity }) => quantity <= lastQuantity({ UpToQuantity }));
  return tier?.AmountPerUnit ?? getStripeBaseTierUnitAmountInCents(price.metadata);
}

// The server writes the open end of the last tier as nothing, null or 0.
function lastQuantity(tier: PriceTier) {
  return tier.UpToQuantity || Number.POSITIVE_INFINITY;
}
