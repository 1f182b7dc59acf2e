import { ApiUtility, ErrorUtility, useModal } from '@/core';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import { OtherPlanError } from '@/features/memberships/OtherPlanError';

/** Reports why there is no membership, and tells it to the customer. */
export function useShowPlanPaymentFailure() {
  const { showError } = useModal();
  const showPaymentFailed = usePaymentFailedModal();

  return (error: unknown): undefined => {
    ErrorUtility.captureError(error);
    if (error instanceof PaymentUncertainError || error instanceof OtherPlanError) {
      showError(error.message);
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
