import { getStripeBaseTierUnitAmountInCents } from '@/common';
import type { ProductPrice } from '@/features/products/Product';
import { getMonthlyPrice } from '@/features/products/prices/getMonthlyPrice';
import { isKnownInterval } from '@/features/products/prices/toIntervalType';

/** By how many percent each price of a plan is lower, by month, than the plan's highest. Keyed by the price's id. */
export function calculateSavings(prices: readonly ProductPrice[]): Map<number, number> {
  const byMonth = prices
    .filter(({ interval_type }) => isKnownInterval(interval_type))
    .map(({ id, metadata, interval_type, interval_count }) => {
      const cents = getMonthlyPrice(getStripeBaseTierUnitAmountInCents(metadata), interval_type, interval_count);
      return { id, cents: Math.round(cents) };
    });
  const highest = Math.max(...byMonth.map(({ cents }) => cents));

  return new Map(byMonth.map(({ id, cents }) => [id, highest ? Math.round(((highest - cents) / highest) * 100) : 0]));
}
