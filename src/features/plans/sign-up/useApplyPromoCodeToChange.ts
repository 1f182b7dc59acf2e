import type { StripePromotionCode } from '@/common';
import { ErrorUtility } from '@/core';
import {
  EPromoCodeDeviceUseUpdateType,
  useCouponWithDevice,
} from '@/features/checkout/promo-validation/useCouponWithDevice';
import type { PlanSignupPayments } from './PlanSignupPayments';

/**
 * Puts the promo code that a member has chosen with another plan on their membership, once that has changed. Tells
 * whether they have what they were shown.
 */
export function useApplyPromoCodeToChange({ applyPromoCode }: Pick<PlanSignupPayments, 'applyPromoCode'>) {
  const countUse = useCouponWithDevice();

  return async (subscriptionId: string, { code, coupon }: StripePromotionCode): Promise<boolean> => {
    const apply = () => countUse(coupon, () => applyPromoCode(subscriptionId, code), EPromoCodeDeviceUseUpdateType.Add);
    return ErrorUtility.watchError(apply).then(
      () => true,
      () => false,
    );
  };
}
