import type { PropsWithChildren } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { PaymentMethodsContextProvider } from '@/features/payment-methods/PaymentMethodsContext';
import { usePaymentMethodsContextProvider } from '@/features/payment-methods/usePaymentMethodsContextProvider';

/** The cards of the customer at the lane. The guest is nobody, and has none. */
export function PaymentMethodsProviderAttendantApp({ children }: PropsWithChildren) {
  const { setPaymentMethodUpdatedAt } = useAttendantContext();
  const { impersonatedUserZudContext, isGuest, refreshUserAccountContext } = useUserContextAttendantApp();
  const value = usePaymentMethodsContextProvider(
    isGuest ? undefined : impersonatedUserZudContext?.mobileUser.external_id__c,
    refreshUserAccountContext,
    setPaymentMethodUpdatedAt,
  );

  return <PaymentMethodsContextProvider value={value}>{children}</PaymentMethodsContextProvider>;
}
