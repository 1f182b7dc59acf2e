import { EPromoCodeValidationStatus, type StripeCoupon, type StripePromotionCode } from '@/common';

export interface SandboxPromoCode extends StripePromotionCode {
  /** The server's verdict on the code, where it isn't a good one. */
  refusal?: EPromoCodeValidationStatus;
  /** In cents. */
  minimum?: number;
  /** The single washes that the code is for. For any where missing. */
  washTypeIds?: number[];
  /** What may be bought with it. Anything where missing. */
  purchase?: 'wash' | 'membership';
}

/** The code that members of the motor club get. */
export const SAMPLE_AAA_CODE = 'AAA10';
/** The one that the sample attendant gives to those who sign up with them. */
export const SAMPLE_EMPLOYEE_CODE = 'ANDY';

/** The codes that can be typed at a checkout, a kind each. */
export function createPromoCodes(): SandboxPromoCode[] {
  return [
    promoCode(1, 'SAVE5', { amount_off: 500 }),
    promoCode(2, 'HALF', { percent_off: 50 }),
    promoCode(3, 'FREEWASH', { percent_off: 100 }, { purchase: 'wash' }),
    promoCode(4, 'ONCE', { amount_off: 300, device_limit: 1, couponGroup: { name: 'WELCOME' } }),
    promoCode(5, 'BIG20', { amount_off: 2000 }, { minimum: 3000 }),
    promoCode(6, 'MIRROR4', { amount_off: 400 }, { washTypeIds: [4] }),
    promoCode(
      7,
      'SPRING',
      { percent_off: 20, duration: 'repeating', duration_in_months: 3 },
      { purchase: 'membership' },
    ),
    promoCode(8, 'LASTYEAR', { amount_off: 100 }, { refusal: EPromoCodeValidationStatus.CouponExpired }),
    promoCode(9, SAMPLE_AAA_CODE, { percent_off: 10 }),
    promoCode(10, SAMPLE_EMPLOYEE_CODE, {}, { fixed_subscription_price_cents: 999, purchase: 'membership' }),
  ];
}

export function promoCode(
  id: number,
  code: string,
  coupon: Partial<StripeCoupon>,
  more: Partial<SandboxPromoCode> = {},
): SandboxPromoCode {
  return {
    stripe_promotion_code_id: `promo_${id}`,
    code,
    coupon: { stripe_coupon_id: `coupon_${id}`, duration: 'once', ...coupon },
    ...more,
  };
}

/** In cents, and never more than the price. */
export function getPromoDiscount(
  { coupon, fixed_subscription_price_cents: fixed }: StripePromotionCode,
  price: number,
) {
  const discount = fixed != null ? price - fixed : (coupon.amount_off ?? (price * (coupon.percent_off ?? 0)) / 100);
  return Math.min(Math.max(Math.round(discount), 0), price);
}

interface Purchase {
  kind: 'wash' | 'membership';
  /** In cents. */
  subtotal: number;
  washTypeId?: number | null;
}

/** What the platform says of a code that was typed. */
export function validatePromoCode(codes: SandboxPromoCode[], codeName: string, purchase: Purchase) {
  const found = codes.find(({ code }) => code === codeName.trim().toUpperCase());
  if (!found) return { promoCode: null, status: EPromoCodeValidationStatus.CouponNotFound };

  const { refusal, minimum = 0, washTypeIds, purchase: only = purchase.kind, ...promoCode } = found;
  const isForWash = !washTypeIds || (purchase.washTypeId != null && washTypeIds.includes(purchase.washTypeId));
  const verdicts = [
    [refusal, refusal],
    [only !== purchase.kind, EPromoCodeValidationStatus.PurchaseType],
    [!isForWash, EPromoCodeValidationStatus.PurchaseProduct],
    [purchase.subtotal < minimum, EPromoCodeValidationStatus.PurchaseMinimum],
  ] as const;
  const status = verdicts.find(([applies]) => applies)?.[1] ?? EPromoCodeValidationStatus.Valid;
  return { promoCode, status };
}
