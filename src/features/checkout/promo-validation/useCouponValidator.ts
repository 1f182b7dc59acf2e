import { EPromoCodeValidationStatus, mapPromoCodeStatusToErrorMessage } from '@/common';
import type { PromoCodeValidationResult } from './PromoCodeValidationResult';
import {
  EValidateCouponType,
  type PromoCodeRequest,
  type SubscriptionPromoCodeVerdict,
  usePromoCodeValidationApi,
} from './usePromoCodeValidationApi';

/** Asks the server whether a code may be used for a purchase. */
export function useCouponValidator() {
  const api = usePromoCodeValidationApi();

  const ask = async (request: PromoCodeRequest): Promise<SubscriptionPromoCodeVerdict | undefined> => {
    switch (request.type) {
      case EValidateCouponType.NewSubscription:
        return api.validateNewSubscriptionCoupon(request);
      case EValidateCouponType.ExistingSubscription:
        return api.validateExistingSubscriptionCoupon(request);
      case EValidateCouponType.PayPerWash:
        return { result: await api.validatePayPerWash(request) };
      default:
        throw new Error('Invalid Coupon Type');
    }
  };

  return async (request: PromoCodeRequest): Promise<PromoCodeValidationResult> => {
    const answer = await ask(request);
    if (!answer?.result) throw new Error('Could not validte coupon');

    const { promoCode, status } = answer.result;
    return status === EPromoCodeValidationStatus.Valid
      ? { promoCode, valid: true, promotionDetails: answer.promotionDetails }
      : { promoCode, valid: false, rejectionMessage: mapPromoCodeStatusToErrorMessage(status) };
  };
}
