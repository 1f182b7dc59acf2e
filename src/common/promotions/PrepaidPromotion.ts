import type { EStripeIntervalId } from '@/common/billing/EStripeIntervalId';

export interface PrepaidPromotionDetail {
  /** The most that one purchase may hold; nothing or 0 for no limit. */
  purchase_limit?: number | null;
}

/** A wash book: washes of one type, sold together. */
export interface PrepaidWashPromotion {
  purchase_quantity?: number | null;
  /** Washes that come on top, free or at a discount. */
  promotion_quantity?: number | null;
  percent_off?: number | null;
  /** A fixed price for the whole book, in dollars. */
  amount?: number | null;
  prepaidPromotionDetail: PrepaidPromotionDetail;
}

/** A term of a plan, sold in advance. */
export interface PrepaidPlanPromotion {
  stripe_interval_id: EStripeIntervalId;
  /** One where the server doesn't say. */
  interval_count?: number | null;
  fixed_price_purchase_amount_in_cents: number;
  prepaidPromotionDetail: PrepaidPromotionDetail;
}
