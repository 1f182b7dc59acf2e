import { use } from 'react';
import type { StripeSubscription } from '@/core';
import type { RecurringPaymentDetails } from '@/features/payment-methods/RecurringPaymentDetails';
import { BottomSheetContext } from '@/ui';
import { PaymentSelectorContent } from './PaymentSelectorContent';

/** Opens the sheet in which the card of a membership is chosen, and an overdue one paid. */
export function useOpenPaymentSelector(
  selectedSubscription: StripeSubscription | null | undefined,
  isPayingInvoice: boolean,
  handlePayOpenInvoice: () => Promise<string | undefined>,
  paymentDetails?: RecurringPaymentDetails,
) {
  const { replaceModalContentIfOpen } = use(BottomSheetContext);

  const openPaymentSelector = () => {
    // It would go on asking for what has been paid meanwhile.
    if (isPayingInvoice) return;
    replaceModalContentIfOpen(
      <PaymentSelectorContent
        selectedSubscription={selectedSubscription}
        handlePayOpenInvoice={handlePayOpenInvoice}
        paymentDetails={paymentDetails}
        openPaymentSelector={openPaymentSelector}
      />,
    );
  };

  return { openPaymentSelector, isPayingInvoice };
}
