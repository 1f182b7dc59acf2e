import type { PropsWithChildren } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { PaymentMethodsContextProvider } from '@/features/payment-methods/PaymentMethodsContext';
import { usePaymentMethodsContextProvider } from '@/features/payment-methods/usePaymentMethodsContextProvider';
import { useAttendantContext } from './AttendantContext';

/** The cards of the customer at the lane. The guest is nobody, and has none. */
export function PaymentMethodsProviderAttendantApp({ children }: PropsWithChildren) {
  const { setPaymentMethodUpdatedAt } = useAttendantContext();
  const { served } = useServed();
  const { isGuest, refreshUserAccountContext } = useUserContextAttendantApp();
  const value = usePaymentMethodsContextProvider(
    isGuest ? undefined : served.customer?.userId,
    refreshUserAccountContext,
    setPaymentMethodUpdatedAt,
  );

  return <PaymentMethodsContextProvider value={value}>{children}</PaymentMethodsContextProvider>;
}
