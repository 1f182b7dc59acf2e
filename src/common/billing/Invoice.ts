import type { StripeMetadata } from './StripeMetadata';

/** An invoice of the payment provider. Amounts are in cents, times in seconds since the epoch. */
export interface Invoice {
  id: string;
  /** An `EInvoiceStatus`, or one that the provider has added since. */
  status: string;
  lines: { data: InvoiceLineItem[] };

  /** Of all lines, applied gift cards included. */
  subtotal: number;
  subtotal_excluding_tax?: number | null;
  /** After discounts and tax, before the wallet. */
  total: number;
  total_excluding_tax?: number | null;
  tax?: number | null;
  /** What remains to be collected. */
  amount_due: number;
  amount_paid?: number | null;
  /** The wallet before this invoice. Below 0 for money that the customer has. */
  starting_balance?: number | null;
  /** The wallet after this invoice. Missing until the invoice is finalized. */
  ending_balance?: number | null;
  /** One whose discount names an invoice counts for the whole invoice, any other for a line. */
  total_discount_amounts?: { amount?: number | null; discount?: { invoice?: string | null } | null }[] | null;
  /** Of a membership's invoice. */
  discount?: {
    coupon?: {
      /** An `EStripeCouponDuration`. */
      duration?: string | null;
      duration_in_months?: number | null;
      amount_off?: number | null;
      percent_off?: number | null;
    } | null;
  } | null;

  payment_intent?: string | { id: string } | null;
  paid?: boolean | null;
  /** Paid in another way than by card, as in cash. */
  paid_out_of_band?: boolean | null;
  status_transitions?: { paid_at?: number | null } | null;
  due_date?: number | null;
  next_payment_attempt?: number | null;
  created?: number | null;
  subscription_proration_date?: number | null;

  hosted_invoice_url?: string | null;
  number?: string | null;
  description?: string | null;
  /** The payment provider's. */
  customer?: string | { id: string } | null;
  customer_name?: string | null;
  currency?: string | null;
  metadata?: StripeMetadata | null;
}

export interface InvoiceLineItem {
  /** Below 0 for a credit, such as an applied gift card. */
  amount: number;
  currency?: string | null;
  description?: string | null;
  quantity?: number | null;
  metadata: InvoiceLineMetadata;
  discount_amounts?: { amount: number }[] | null;
  period?: { end?: number | null } | null;
  proration?: boolean | null;
  proration_details?: { credited_items?: unknown } | null;
}

export interface InvoiceLineMetadata extends StripeMetadata {
  /** An `EProductCategory`. */
  Type?: string;
  /** Of the wash type or the add-on. */
  Id?: string;
  label?: string;
  /** Only on a line that a stored wash pays. */
  StoredWashSource?: string;
  GIFT_CARD_ID?: string;
  GIFT_CARD_TYPE?: string;
  GIFT_CARD_CODE?: string;
  surcharge_percent?: string;
  PromotionData?: string;
}

export enum EInvoiceStatus {
  /** Still being put together: lines, discounts and credits can change. */
  Draft = 'draft',
  /** Finalized, waits for its payment. */
  Open = 'open',
  Paid = 'paid',
  Void = 'void',
}

/** After that tip, codes and gift cards can't be changed any more. */
export const isDraft = (invoice: Pick<Invoice, 'status'> | null | undefined) =>
  invoice?.status === EInvoiceStatus.Draft;

export const isPaid = (invoice: Invoice | null | undefined) => invoice?.status === EInvoiceStatus.Paid;
