import type { StripeMetadata } from './StripeMetadata';

/** An invoice of the payment provider. All amounts are in cents. */
export interface Invoice {
  subtotal: number;
  starting_balance: number;
  ending_balance?: number | null;
  tax?: number | null;
  total_discount_amounts?: { amount?: number | null }[] | null;
  metadata?: StripeMetadata | null;
  lines: { data: InvoiceLine[] };
}

export interface InvoiceLine {
  /** Below 0 for a credit. */
  amount: number;
  metadata: StripeMetadata;
  proration?: boolean;
  proration_details?: { credited_items?: unknown } | null;
}
