import { calculateTieredAmount, type Price, toDollars } from '@/common';
import { getDetailedLabel } from './intervalLabels';

/** A price as it is shown. */
export interface PriceInfo {
  /** The amount in dollars. */
  text: string;
  /** How often it is due. */
  label: string;
  /** In cents. */
  unitAmount: number;
}

/** A price as the payment provider keeps it. */
export interface StripePrice {
  /** In cents. */
  unit_amount?: number | null;
  /** Absent on a price that is paid once. */
  recurring?: { interval: string; interval_count: number } | null;
}

export const NO_PRICE_INFO: PriceInfo = { text: '', label: '', unitAmount: 0 };

/** Fails for an interval that it doesn't know. */
export function getPriceInfo(
  unitAmountInCents: number,
  interval: string | null | undefined,
  count: number,
  quantity = 1,
): PriceInfo {
  const total = unitAmountInCents * quantity;
  return { text: toDollars(total), label: getDetailedLabel(total, interval, count), unitAmount: unitAmountInCents };
}

export function getPriceInfoForPrice(price: StripePrice | null | undefined, quantity = 1): PriceInfo {
  if (!price?.recurring) return NO_PRICE_INFO;
  return getPriceInfo(price.unit_amount ?? 0, price.recurring.interval, price.recurring.interval_count, quantity);
}

export function getPriceInfoForTierPrice(
  price: Pick<Price, 'interval_count' | 'interval_type' | 'metadata'> | null | undefined,
  tierIndex: number,
  quantity = 1,
): PriceInfo {
  const tier = price?.metadata.Tiers?.[tierIndex];
  return tier
    ? getPriceInfo(tier.AmountPerUnit ?? 0, price.interval_type, price.interval_count ?? 1, quantity)
    : NO_PRICE_INFO;
}

/** What one membership costs that pays for several users or vehicles, by what it costs for one. */
export function getPriceInfoForAll(
  price: Pick<Price, 'interval_count' | 'interval_type' | 'metadata' | 'prepaid_price_in_cents'> | null | undefined,
  ofOne: PriceInfo,
  quantity: number | null | undefined,
): PriceInfo {
  const isPaidByTier = !!price?.metadata.Tiers?.length && price.prepaid_price_in_cents == null;
  if (!isPaidByTier || !quantity || quantity === 1) return ofOne;
  return getPriceInfo(calculateTieredAmount(price, quantity), price.interval_type, price.interval_count ?? 1);
}
