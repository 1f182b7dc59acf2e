import type { PropsWithChildren } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { PaymentMethodsContextProvider } from '@/features/payment-methods/PaymentMethodsContext';
import { usePaymentMethodsContextProvider } from '@/features/payment-methods/usePaymentMethodsContextProvider';
import { useAttendantContext } from './AttendantContext';

/** The cards of the customer at the lane. */
export function PaymentMethodsProviderAttendantApp({ children }: PropsWithChildren) {
  const { setPaymentMethodUpdatedAt } = useAttendantContext();
  const { impersonatedUserZudContext, refreshUserAccountContext } = useUserContextAttendantApp();
  const value = usePaymentMethodsContextProvider(
    impersonatedUserZudContext?.mobileUser.stripe_customer_id,
    refreshUserAccountContext,
    setPaymentMethodUpdatedAt,
  );

  return <PaymentMethodsContextProvider value={value}>{children}</PaymentMethodsContextProvider>;
}
