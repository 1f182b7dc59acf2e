import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useOpenPaymentSelector } from '@/features/garage/actions/useOpenPaymentSelector';
import type { RecurringPaymentDetails } from '@/features/payment-methods/RecurringPaymentDetails';
import { usePayOpenInvoiceCustomerApp } from './usePayOpenInvoiceCustomerApp';

export function useOpenPaymentSelectorCustomerApp({ paymentDetails }: { paymentDetails?: RecurringPaymentDetails }) {
  const { isPayingInvoice, handlePayOpenInvoice } = usePayOpenInvoiceCustomerApp();
  const { selectedSubscription } = useAccountData();
  return useOpenPaymentSelector(selectedSubscription, isPayingInvoice, handlePayOpenInvoice, paymentDetails);
}
