import type { StripeSubscription } from '@/core';
import { usePaymentMethodsContext } from './PaymentMethodsContext';

/** The card that pays for a membership: its own, or else the customer's default one. */
export function useSubscriptionPaymentMethod(
  subscription: Pick<StripeSubscription, 'default_payment_method'> | null | undefined,
) {
  const { userPaymentMethodsReadOnly = [], defaultPaymentMethodReadOnly } = usePaymentMethodsContext();
  return (
    userPaymentMethodsReadOnly.find(({ id }) => id === subscription?.default_payment_method) ??
    defaultPaymentMethodReadOnly
  );
}
