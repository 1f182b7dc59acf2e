import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useOpenPaymentSelector } from '@/features/garage/actions/useOpenPaymentSelector';
import { usePayOpenInvoiceAttendantApp } from './usePayOpenInvoiceAttendantApp';

/** Opens the sheet in which the card of the customer's membership is chosen, and an overdue one paid. */
export function useOpenPaymentSelectorAttendantApp() {
  const { selectedSubscription } = useAccountDataNullableAttendantApp();
  const { isPayingInvoice, handlePayOpenInvoice } = usePayOpenInvoiceAttendantApp();
  return useOpenPaymentSelector(selectedSubscription, isPayingInvoice, handlePayOpenInvoice);
}
