import { use, useRef, useState } from 'react';
import { EErrorId } from '@/common';
import { ApiContext, ApiUtility, ConnectionError, ErrorUtility, sendOnce, useModal } from '@/core';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import type { CheckoutAnswer } from './CheckoutAnswer';
import { showAfterwards } from './showAfterwards';
import { type CheckoutRequest, useCheckoutApi } from './useCheckoutApi';
import type { CheckoutHandlers, NotedWallet } from './useRetailWashCheckout';

/**
 * Asks for a wash, once at a time on each screen that uses it. A failure is shown. Where the answer was lost, now or at the
 * attempt before, `findIssuedWash` may go on with the wash, and tells whether it does.
 */
export function useInitiateCheckout(
  handleAnswer: (answer: CheckoutAnswer) => unknown,
  { findIssuedWash, noteWallet }: Pick<CheckoutHandlers, 'findIssuedWash' | 'noteWallet'>,
) {
  const api = useCheckoutApi();
  const { userKey } = use(ApiContext);
  const showFailure = useShowFailure();
  const [initiatingCheckout, setInitiatingCheckout] = useState(false);
  // State would come too late for a second tap in the same frame.
  const isRunning = useRef(false);

  const order = async (request: CheckoutRequest) => {
    // Guests share one user.
    const place = ['wash', userKey, request.vehicleId, request.tunnelSessionId].join();
    const answer = await sendOnce<CheckoutAnswer | true, NotedWallet | undefined>(place, {
      note: noteWallet && (() => noteWallet(request)),
      send: () => api.initiateCheckout(request),
      find: before => findIssuedWash(request, before),
    });
    if (answer !== true) await handleAnswer(answer);
  };

  const initiateCheckout = async (request: CheckoutRequest) => {
    if (isRunning.current) {
      ErrorUtility.captureError(`Checkout already in progress: ${JSON.stringify(request)}`);
      return;
    }
    isRunning.current = true;
    setInitiatingCheckout(true);
    await order(request)
      .catch(showFailure)
      .finally(() => {
        isRunning.current = false;
        setInitiatingCheckout(false);
      });
  };

  return { initiateCheckout, initiatingCheckout };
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
        : showError(error instanceof ConnectionError ? error.message : NO_CODE),
    );
  };
}

type CardRefusalData = { code?: string; decline_code?: string };

const NO_CODE = 'We are having trouble generating a wash code. Please contact support if this issue persists.';
