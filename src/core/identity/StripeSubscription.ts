import type { Subscription } from '@/common';

/** A membership as the payment provider keeps it. Its times are seconds since the epoch. */
export interface StripeSubscription extends Subscription {
  current_period_start: number;
  current_period_end: number;
  cancel_at?: number | null;
  canceled_at?: number | null;
  cancel_at_period_end?: boolean | null;
  discounts?: unknown[] | null;
  /** Each use of a code makes one with an `id` of its own. */
  discount?: { id?: string; coupon?: SubscriptionCoupon | null } | null;
  /** The saved card that pays for it, where that isn't the customer's default one. */
  default_payment_method?: string | null;
  items: { data: SubscriptionItem[] };
  /** `amount_paid` is in cents. */
  latest_invoice?: { id: string; amount_paid: number } | null;
}

type SubscriptionItem = Subscription['items']['data'][number] & {
  price?: {
    id?: string;
    /** In cents. */
    unit_amount?: number | null;
    recurring?: { interval: string; interval_count: number } | null;
    /** For `parseStripePriceMetadata`. */
    metadata?: unknown;
  } | null;
};

/** Takes so many cents or percent off each payment. */
export interface SubscriptionCoupon {
  name?: string | null;
  /** An `EStripeCouponDuration`. */
  duration?: string | null;
  /** Missing where it holds once or for good. */
  duration_in_months?: number | null;
  amount_off?: number | null;
  percent_off?: number | null;
  /** What the customer reads in place of the amount. */
  label_override?: string | null;
}
