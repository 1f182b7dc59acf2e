import { useRef, useState } from 'react';
import { EErrorId } from '@/common';
import { ApiUtility, ConnectionError, ErrorUtility, useModal } from '@/core';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import type { CheckoutAnswer } from './CheckoutAnswer';
import { showAfterwards } from './showAfterwards';
import { type CheckoutRequest, useCheckoutApi } from './useCheckoutApi';

/**
 * Asks for a wash, once at a time on each screen that uses it. A failure is shown, and ends without an answer. Where only the
 * answer was lost, `findIssuedWash` may go on with the wash, and tells whether it does.
 */
export function useInitiateCheckout(findIssuedWash?: (order: CheckoutRequest) => Promise<boolean>) {
  const api = useCheckoutApi();
  const showFailure = useShowFailure();
  const [initiatingCheckout, setInitiatingCheckout] = useState(false);
  // State would come too late for a second tap in the same frame.
  const isRunning = useRef(false);

  const initiateCheckout = async (request: CheckoutRequest, handleAnswer?: HandleCheckoutAnswer) => {
    if (isRunning.current) {
      ErrorUtility.captureError(`Checkout already in progress: ${JSON.stringify(request)}`);
      return undefined;
    }
    isRunning.current = true;
    setInitiatingCheckout(true);
    return answerWith(() => api.initiateCheckout(request), handleAnswer)
      .catch(async error => {
        const isLost = error instanceof ConnectionError;
        return isLost && (await findIssuedWash?.(request)) ? undefined : showFailure(error);
      })
      .finally(() => {
        isRunning.current = false;
        setInitiatingCheckout(false);
      });
  };

  return { initiateCheckout, initiatingCheckout };
}

export type HandleCheckoutAnswer = (answer: CheckoutAnswer) => unknown;

/** The answer, when its handler has ended. */
export async function answerWith(ask: () => Promise<CheckoutAnswer>, handleAnswer?: HandleCheckoutAnswer) {
  const answer = await ask();
  await handleAnswer?.(answer);
  return answer;
}

function useShowFailure() {
  const { showError } = useModal();
  const showPaymentFailed = usePaymentFailedModal();

  return (error: unknown) => {
    ErrorUtility.captureError(error);
    const refusal = ApiUtility.isError(error) ? error.known : undefined;
    const isOfCard = refusal?.id === EErrorId.StripeDeclinedPayment || refusal?.id === EErrorId.StripeCardError;
    const { code, decline_code }: CardRefusalData = refusal?.data ?? {};

    showAfterwards(() =>
      isOfCard
        ? showPaymentFailed({ code, declineCode: decline_code })
        : showError('We are having trouble generating a wash code. Please contact support if this issue persists.'),
    );
    return undefined;
  };
}

type CardRefusalData = { code?: string; decline_code?: string };
