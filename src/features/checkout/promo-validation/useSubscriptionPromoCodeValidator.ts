import type { StripePromotionCode } from '@/common';
import { useUserImpersonation } from '@/core';
import { getDeviceLimitsFromStore } from './couponDeviceUses';
import type { PromoCodeValidationResult } from './PromoCodeValidationResult';
import { useCouponValidator } from './useCouponValidator';
import type { ExistingSubscriptionCodeRequest, NewSubscriptionCodeRequest } from './usePromoCodeValidationApi';
import { useValidatePromoCode } from './useValidatePromoCode';

type Membership<Request> = Omit<Request, 'codeName' | 'priceId'> & { priceId?: number | null };

/** Validates codes for a membership. It never fails: what goes wrong is a refusal too. */
export function useSubscriptionPromoCodeValidator(
  membership: Membership<NewSubscriptionCodeRequest> | Membership<ExistingSubscriptionCodeRequest>,
) {
  const validate = useCouponValidator();
  const { impersonatingUserId } = useUserImpersonation();

  const validateWithDevice = async (codeName: string): Promise<PromoCodeValidationResult> => {
    const { priceId } = membership;
    if (!codeName || !priceId) return refuse('No Promo Code');

    const result = await validate({ ...membership, priceId, codeName });
    // Staff use many coupons on one device.
    const isUsedUp = !impersonatingUserId && result.valid && (await isUsedUpOnDevice(result.promoCode));
    return isUsedUp ? refuse(USED_UP) : result;
  };

  return useValidatePromoCode(codeName => validateWithDevice(codeName).catch(() => refuse(FAILED)));
}

const USED_UP =
  'COUPON LIMIT REACHED. This is a single use coupon. You have used this coupon on a previous purchase and cannot apply it again';

const FAILED = 'There was an error redeeming this coupon, please contact support.';

const refuse = (rejectionMessage: string): PromoCodeValidationResult => ({ valid: false, rejectionMessage });

async function isUsedUpOnDevice(promoCode: StripePromotionCode | null | undefined) {
  const limit = promoCode?.coupon.device_limit;
  if (!limit) return false;
  const uses = await getDeviceLimitsFromStore(promoCode.coupon);
  return Math.max(...uses.map(use => use.limit)) >= limit;
}
