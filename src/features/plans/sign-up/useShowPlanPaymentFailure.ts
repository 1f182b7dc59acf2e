import { EErrorId } from '@/common';
import { ApiUtility, ErrorUtility, useModal } from '@/core';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PROMO_CODE_GONE } from '@/features/checkout/paying/paymentErrors';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';

/** Reports why there is no membership, and tells it to the customer. */
export function useShowPlanPaymentFailure() {
  const { showError } = useModal();
  const showPaymentFailed = usePaymentFailedModal();

  return (error: unknown): undefined => {
    ErrorUtility.captureError(error);
    const refusal = ApiUtility.isError(error) ? error.known : undefined;
    const isOfCode = !!refusal && REFUSED_CODES.has(refusal.id);
    const message = getPaymentMessage(error, isOfCode ? PROMO_CODE_GONE : undefined);
    if (message) {
      showError(message);
      return;
    }
    const { code, decline_code }: CardRefusalData = refusal?.data ?? {};
    showPaymentFailed({ code, declineCode: decline_code });
  };
}

const REFUSED_CODES = new Set<string>([
  EErrorId.PromoCodeInvalid,
  EErrorId.PromoCodeNotFound,
  EErrorId.PromoCodeCouldNotBeApplied,
]);

/** As the payment provider says it. */
interface CardRefusalData {
  code?: string;
  decline_code?: string;
}
