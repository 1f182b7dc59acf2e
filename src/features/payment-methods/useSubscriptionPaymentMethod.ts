import type { StripeSubscription } from '@/core';
import { usePaymentMethodsContext } from './PaymentMethodsContext';

/** The card that pays for a membership: its own, or else the customer's default one. */
export function useSubscriptionPaymentMethod(subscription: StripeSubscription | null | undefined) {
  const { userPaymentMethodsReadOnly = [], defaultPaymentMethodReadOnly } = usePaymentMethodsContext();
  return (
    userPaymentMethodsReadOnly.find(({ id }) => id === subscription?.default_payment_method) ??
    defaultPaymentMethodReadOnly
  );
}
