import type { EPriceType } from '@/common/unconfirmed';
import type { EIntervalType } from './EIntervalType';

/** A price of a membership plan. */
export interface Price {
  id: number;
  active: boolean;
  /** In cents. */
  amount?: number | null;
  interval_type?: EIntervalType | null;
  interval_count?: number | null;
  /** Set, 0 included, only where a whole term is paid at once. */
  prepaid_price_in_cents?: number | null;
  metadata: PriceMetadata;
}

export interface PriceMetadata {
  /** In order of rising quantity. */
  Tiers?: PriceTier[] | null;
  /** The customers that the price is for. */
  Type?: EPriceType;
  PriceGroupId?: number;
  PaymentLabelOverride?: string | null;
  PaymentTermLabelOverride?: string | null;
}

export interface PriceTier {
  /** In cents. */
  AmountPerUnit?: number | null;
  /** The last quantity of the tier; the last tier has no end. */
  UpToQuantity?: number | null;
}
