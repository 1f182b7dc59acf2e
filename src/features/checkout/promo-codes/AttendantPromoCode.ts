import type { PromoCodeDiscount } from '@/common';

/** A code that staff can pick for a sale. */
export interface AttendantPromoCode extends PromoCodeDiscount {
  code: string;
  stripePromotionCodeId: string;
  stripeCouponId: string;
}
