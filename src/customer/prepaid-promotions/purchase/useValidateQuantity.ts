import { useRef } from 'react';
import { EEndpointType, EPrepaidPromotionType, getPrepaidWashPurchaseDisplayValidationMessage } from '@/common';
import { useApi, useErrorHandler, useModal, usePrepaidWashApi } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';

/**
 * Whether the customer may buy the promotion so often. A text says why not. A check that has failed keeps nobody from
 * pressing on, which checks again: only `requireCheck` refuses then.
 */
export function useValidateQuantity() {
  const { promotionType, selectedWashPromotion, selectedPlanPromotion } = usePrepaidPromotionPurchaseContext();
  const { currentMobileUser } = useUserContext();
  const washBooks = usePrepaidWashApi();
  const plans = useApi(EEndpointType.User, 'prepaid-plan-purchase');
  const { showError } = useModal();
  const handleError = useErrorHandler();
  const failure = useRef<unknown>(undefined);

  const isWash = promotionType === EPrepaidPromotionType.Wash;
  const promotion = isWash ? selectedWashPromotion : selectedPlanPromotion;

  const askServer = async (quantity: number, promotionDetailId: number) => {
    const { post } = isWash ? washBooks : plans;
    const answer = await post<{ success?: boolean }>('validate-purchase', {
      quantity,
      promotionDetailId,
      email: currentMobileUser.email__c,
    });
    return answer.success === true || getPrepaidWashPurchaseDisplayValidationMessage(answer);
  };

  return {
    async validateQuantity(quantity: number | undefined): Promise<boolean | string> {
      failure.current = undefined;
      if (!promotion) {
        showError('There must be a selected promotion');
        return false;
      }
      if (quantity === undefined || Number.isNaN(quantity)) return false;
      if (quantity < 1) return 'Quantity must be greater than 0';

      const { id, purchase_limit } = promotion.prepaidPromotionDetail;
      if (!purchase_limit) return true;
      return askServer(quantity, id).catch(error => {
        failure.current = error;
        return true;
      });
    },

    /** Tells whether the latest check has come to something, and the customer if it hasn't. */
    requireCheck() {
      if (!failure.current) return true;
      handleError(failure.current, 'There was an unexpected error. Contact an admin if this issue persists');
      return false;
    },
  };
}
