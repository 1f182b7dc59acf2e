import { useState } from 'react';
import { ErrorUtility, useModal } from '@/core';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import { showAfterwards } from './showAfterwards';
import { useCheckoutApi } from './useCheckoutApi';
import { answerWith, type HandleCheckoutAnswer } from './useInitiateCheckout';

/** Redeems a wash that is paid, now or earlier. A failure is shown, and ends without an answer. */
export function useValidateAndRedeemCheckout() {
  const api = useCheckoutApi();
  const { showError } = useModal();
  const [redeemingCheckout, setRedeemingCheckout] = useState(false);

  const validateAndRedeemCheckout = async (request: RedemptionRequest, handleAnswer?: HandleCheckoutAnswer) => {
    setRedeemingCheckout(true);
    return answerWith(() => api.validateAndRedeem(request), handleAnswer)
      .catch((error: unknown) => {
        ErrorUtility.captureError(error);
        showAfterwards(() => showError('Something went wrong. Please contact support.'));
        return undefined;
      })
      .finally(() => setRedeemingCheckout(false));
  };

  return { validateAndRedeemCheckout, redeemingCheckout };
}
