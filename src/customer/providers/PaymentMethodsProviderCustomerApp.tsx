import type { PropsWithChildren } from 'react';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { PaymentMethodsContextProvider } from '@/features/payment-methods/PaymentMethodsContext';
import { usePaymentMethodsContextProvider } from '@/features/payment-methods/usePaymentMethodsContextProvider';

export function PaymentMethodsProviderCustomerApp({ children }: PropsWithChildren) {
  const { stripe_customer_id } = useUserContext().currentMobileUser;
  const { refreshContext } = useAccountsContext();
  // Who has never paid has no id yet, and gets one with the first card.
  const value = usePaymentMethodsContextProvider(stripe_customer_id ?? '', () => refreshContext(false));

  return <PaymentMethodsContextProvider value={value}>{children}</PaymentMethodsContextProvider>;
}
