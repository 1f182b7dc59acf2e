import { type SandboxPromoCode, validatePromoCode } from '@sandbox/billing/promoCodes';
import { post, type Resource } from '@sandbox/resources/Resource';

const CODE = { type: 'text', codeName: 'text', subtotal: 'number', 'tunnelSessionId?': 'anything' } as const;

export const promoCodes: Resource = [
  post(
    'user/promo-code/validate-pay-per-wash',
    { ...CODE, 'washTypeId?': 'number', addOnIds: ['number'], 'locationId?': 'text', 'vehicleId?': 'number' },
    ({ data, body: { codeName, ...purchase } }) =>
      validatePromoCode(data.promoCodes, codeName, { kind: 'wash', ...purchase }),
  ),

  post(
    'user/promo-code/validate-new-subscription',
    { ...CODE, priceId: 'number', 'vehicleId?': 'number', source: 'anything', 'locationId?': 'text' },
    ({ data, body }) => validateForMembership(data.promoCodes, body),
  ),

  post(
    'user/promo-code/validate-existing-subscription',
    { ...CODE, priceId: 'number', subscriptionId: 'text', 'dealCode?': 'text' },
    ({ data, body }) => validateForMembership(data.promoCodes, body),
  ),

  post(
    'attendant/promo-code/get-subscription-promo-codes',
    { priceId: 'number', source: 'text', 'locationId?': 'text' },
    ({ data }) => listForStaff(data.promoCodes, 'membership'),
  ),
  post(
    'attendant/promo-code/get-pay-per-wash-promo-codes',
    { washTypeId: 'number', addOnIds: ['number'], locationId: 'text' },
    ({ data }) => listForStaff(data.promoCodes, 'wash'),
  ),
];

function validateForMembership(
  codes: Parameters<typeof validatePromoCode>[0],
  { codeName, subtotal }: { codeName: string; subtotal: number },
) {
  return { result: validatePromoCode(codes, codeName, { kind: 'membership', subtotal }), promotionDetails: null };
}

/** Only what was made for the one kind of purchase; the codes for any are the customer's to know. */
function listForStaff(codes: SandboxPromoCode[], kind: SandboxPromoCode['purchase']) {
  return codes
    .filter(({ purchase, fixed_subscription_price_cents }) => purchase === kind && !fixed_subscription_price_cents)
    .map(({ code, stripe_promotion_code_id, coupon }) => ({
      code,
      stripePromotionCodeId: stripe_promotion_code_id,
      stripeCouponId: coupon.stripe_coupon_id,
      amountOff: coupon.amount_off ?? null,
      fixedPrice: null,
      percentOff: coupon.percent_off ?? null,
      duration: coupon.duration,
      durationInMonths: coupon.duration_in_months ?? null,
      labelOverride: coupon.label_override ?? null,
    }));
}
