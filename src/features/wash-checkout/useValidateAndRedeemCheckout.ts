import { useState } from 'react';
import { useErrorHandler } from '@/core';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import type { CheckoutAnswer } from './CheckoutAnswer';
import { showAfterwards } from './showAfterwards';
import { useCheckoutApi } from './useCheckoutApi';

/** Redeems a wash that is paid, now or earlier. A failure is shown, and ends without an answer. */
export function useValidateAndRedeemCheckout() {
  const api = useCheckoutApi();
  const handleError = useErrorHandler();
  const [redeemingCheckout, setRedeemingCheckout] = useState(false);

  const redeem = async (request: RedemptionRequest, handleAnswer: (answer: CheckoutAnswer) => unknown) => {
    const answer = await api.validateAndRedeem(request);
    await handleAnswer(answer);
    return answer;
  };

  const validateAndRedeemCheckout = async (...redemption: Parameters<typeof redeem>) => {
    setRedeemingCheckout(true);
    return redeem(...redemption)
      .catch((error: unknown) => {
        showAfterwards(() => handleError(error, 'Something went wrong. Please contact support.'));
        return undefined;
      })
      .finally(() => setRedeemingCheckout(false));
  };

  return { validateAndRedeemCheckout, redeemingCheckout };
}
