import { EEndpointType, ESubscriptionSource, type StripePromotionCode } from '@/common';
import { useApi, useHasAttendantPermissions } from '@/core';
import type { AttendantPromoCode } from '@/features/checkout/promo-codes/AttendantPromoCode';
import { useGetEmployeePromoCode } from './useGetEmployeePromoCode';

type SubscriptionPromoCodesRequest = { priceId: number; source: ESubscriptionSource; locationId?: string | null };
type PayPerWashPromoCodesRequest = { washTypeId: number; addOnIds: number[]; locationId: string };

/** The promo codes that staff can pick for a sale. Others get none. */
export function useGetAttendantPromoCodes() {
  const { post } = useApi(EEndpointType.Attendant, 'promo-code');
  const isStaff = useHasAttendantPermissions();
  const getEmployeePromoCode = useGetEmployeePromoCode();

  return {
    async getSubscriptionPromoCodes(request: SubscriptionPromoCodesRequest) {
      if (!isStaff) return null;
      const listed = await post<AttendantPromoCode[] | null>('get-subscription-promo-codes', request);
      const own = getEmployeePromoCode(request.source === ESubscriptionSource.Legacy);
      return own?.coupon ? [toListed(own), ...(listed ?? [])] : listed;
    },

    getPayPerWashPromoCodes: async (request: PayPerWashPromoCodesRequest) =>
      isStaff ? post<AttendantPromoCode[] | null>('get-pay-per-wash-promo-codes', request) : null,
  };
}

function toListed({ code, stripe_promotion_code_id, coupon, fixed_subscription_price_cents }: StripePromotionCode) {
  return {
    code,
    stripePromotionCodeId: stripe_promotion_code_id,
    stripeCouponId: coupon.stripe_coupon_id,
    amountOff: coupon.amount_off ?? null,
    fixedPrice: fixed_subscription_price_cents ?? null,
    percentOff: coupon.percent_off ?? null,
    duration: coupon.duration,
    durationInMonths: coupon.duration_in_months ?? null,
    labelOverride: coupon.label_override ?? null,
  };
}
