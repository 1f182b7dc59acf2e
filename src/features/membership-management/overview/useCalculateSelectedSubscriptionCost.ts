import { calculateTieredAmount } from '@/common';
import { DevLogger, type StripeSubscription } from '@/core';
import { useProductPricesKeyed } from './useProductPricesKeyed';

interface Membership {
  selectedSubscription: StripeSubscription | null | undefined;
}

/** What a membership costs each time it is billed. In cents. */
export function useCalculateSelectedSubscriptionCost({ selectedSubscription }: Membership) {
  const prices = useProductPricesKeyed('stripe_price_id');

  const getItemCost = ({ price, quantity }: StripeSubscription['items']['data'][number]) => {
    const known = prices[price?.id ?? ''];
    if (!known) {
      DevLogger.warn('Cannot find price when calculating susbscription cost');
      return 0;
    }
    return known.metadata.Tiers?.length
      ? calculateTieredAmount(known, quantity ?? 0)
      : (quantity ?? 0) * (price?.unit_amount ?? 0);
  };

  return () => (selectedSubscription?.items.data ?? []).reduce((cost, item) => cost + getItemCost(item), 0);
}
