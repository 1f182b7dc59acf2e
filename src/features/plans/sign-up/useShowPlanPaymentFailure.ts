import { ApiUtility, ErrorUtility, useModal } from '@/core';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';

/** Reports why there is no membership, and tells it to the customer. */
export function useShowPlanPaymentFailure() {
  const { showError } = useModal();
  const showPaymentFailed = usePaymentFailedModal();

  return (error: unknown): undefined => {
    ErrorUtility.captureError(error);
    const message = getPaymentMessage(error, undefined);
    if (message) {
      showError(message);
      return;
    }
    const { code, decline_code }: CardRefusalData = (ApiUtility.isError(error) && error.known?.data) || {};
    showPaymentFailed({ code, declineCode: decline_code });
  };
}

/** As the payment provider says it. */
interface CardRefusalData {
  code?: string;
  decline_code?: string;
}
