import type { StripePromoDiscount } from './promoCodeLabels';

/** A promotion code as the server keeps it. */
export interface StripePromotionCode extends StripePromoDiscount {
  stripe_promotion_code_id: string;
  /** What the customer types. */
  code: string;
  coupon: StripeCoupon;
}

export interface StripeCoupon extends NonNullable<StripePromoDiscount['coupon']> {
  stripe_coupon_id: string;
  /** How many times one device may use the code. Without a limit as often as one likes. */
  device_limit?: number | null;
  /** Coupons of one group share their limit. */
  couponGroup?: { name?: string | null } | null;
}
