import { EStripeCouponDuration } from '@/common/billing/EStripeCouponDuration';
import { toDollars } from '@/common/money/toDollars';

/** The discount of a promotion code as the server keeps it. */
export interface StripePromoDiscount {
  coupon?: {
    /** In cents. */
    amount_off?: number | null;
    percent_off?: number | null;
    duration?: string | null;
    duration_in_months?: number | null;
    label_override?: string | null;
  } | null;
  fixed_subscription_price_cents?: number | null;
}

/** The discount of an entry in the attendant's list of promo codes. */
export interface PromoCodeDiscount {
  /** In cents. */
  amountOff?: number | null;
  /** The membership's price in cents, in place of a discount. */
  fixedPrice?: number | null;
  percentOff?: number | null;
  duration?: string | null;
  durationInMonths?: number | null;
  labelOverride?: string | null;
}

/** "$5.00 off", "20% off for 3 months"; empty where the code names no discount. */
export function getPromoCodeAmountOffLabel(discount: PromoCodeDiscount): string {
  const override = discount.labelOverride?.trim();
  if (override) return override;

  const amount = amountLabel(discount);
  return amount && `${amount}${durationLabel(discount)}`;
}

/** The same for a code that has been applied. */
export function getPromoAmountOffFromStripePromo(promoCode: StripePromoDiscount | null | undefined): string {
  const coupon = promoCode?.coupon;
  return getPromoCodeAmountOffLabel({
    amountOff: coupon?.amount_off,
    fixedPrice: promoCode?.fixed_subscription_price_cents,
    percentOff: coupon?.percent_off,
    duration: coupon?.duration,
    durationInMonths: coupon?.duration_in_months,
    labelOverride: coupon?.label_override,
  });
}

function amountLabel({ amountOff, fixedPrice, percentOff }: PromoCodeDiscount) {
  if (fixedPrice != null) return `${toDollars(fixedPrice)} plan price`;
  if (amountOff) return `${toDollars(amountOff)} off`;
  return percentOff ? `${percentOff}% off` : '';
}

function durationLabel({ duration, durationInMonths }: PromoCodeDiscount) {
  if (duration !== EStripeCouponDuration.Repeating || !durationInMonths) return '';
  return ` for ${durationInMonths} ${durationInMonths === 1 ? 'month' : 'months'}`;
}
