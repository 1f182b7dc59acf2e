import { getStripeBaseTierUnitAmountInCents, type Price } from '@/common';
import { ESubscriptionChangeType } from './ESubscriptionChangeType';

type TieredPrice = Pick<Price, 'metadata'>;

/** What a member's move to another price is. One that costs the same can wait for the end of the paid period too. */
export function getSubscriptionChangeType(selectedPrice: TieredPrice, currentPrice: TieredPrice | null | undefined) {
  if (!currentPrice?.metadata.Tiers?.length) return ESubscriptionChangeType.Create;
  return getStripeBaseTierUnitAmountInCents(selectedPrice.metadata) >
    getStripeBaseTierUnitAmountInCents(currentPrice.metadata)
    ? ESubscriptionChangeType.Upgrade
    : ESubscriptionChangeType.Downgrade;
}
