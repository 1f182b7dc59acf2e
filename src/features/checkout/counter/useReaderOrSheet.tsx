import { use } from 'react';
import { isPaid } from '@/common';
import { useImpersonationModeHelpers, useUserImpersonation } from '@/core';
import { BottomSheetContext } from '@/ui';
import { CounterContext, type ReaderPaymentProps } from './CounterContext';

/** Takes a customer's card: staff read it where they can, everybody else gets the payment sheet. */
export function useReaderOrSheet() {
  const { isGuestMode } = useImpersonationModeHelpers();
  const { impersonatingUserId } = useUserImpersonation();
  const { isStaffed, PayInvoiceWithTerminalBottomSheet } = use(CounterContext);
  const { setContentAndOpenModal } = use(BottomSheetContext);

  return async (payment: ReaderPaymentProps) => {
    const isStaffSelling = isStaffed || isGuestMode || !!impersonatingUserId;
    const isDue = payment.invoice.amount_due > 0 && !isPaid(payment.invoice);
    if (!isStaffSelling || !isDue || !PayInvoiceWithTerminalBottomSheet) return payment.handleManualPayment();
    setContentAndOpenModal(<PayInvoiceWithTerminalBottomSheet {...payment} />);
  };
}
