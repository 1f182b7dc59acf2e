import { parseJson } from '@/common/json/parseJson';
import type { PriceMetadata } from './Price';

/** The price's metadata, which arrives as a record or as the JSON text of one. */
export function parseStripePriceMetadata(metadata: unknown): PriceMetadata | undefined {
  const record = typeof metadata === 'string' ? parseJson(metadata) : metadata;
  return typeof record === 'object' ? (record ?? undefined) : undefined;
}

/** What one unit costs before any tier lowers it; 0 for a price without tiers. */
export function getStripeBaseTierUnitAmountInCents(metadata: PriceMetadata | null | undefined): number {
  return metadata?.Tiers?.[0]?.AmountPerUnit ?? 0;
}

export function getStripeDisplayOverride(override: string | null | undefined, fallback: string): string {
  return override?.trim() || fallback;
}

export function getStripePaymentLabel(metadata: PriceMetadata | null | undefined, fallback: string): string {
  return getStripeDisplayOverride(metadata?.PaymentLabelOverride, fallback);
}

export function getStripePaymentTermLabel(metadata: PriceMetadata | null | undefined, fallback: string): string {
  return getStripeDisplayOverride(metadata?.PaymentTermLabelOverride, fallback);
}
