import { useUserContext } from '@/customer/user/UserContext';
import { useMigrateStripeCustomerGlobal } from '@/features/legacy-migration/useMigrateStripeCustomerGlobal';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';

export function useMigrateCustomerCustomerApp() {
  const { refreshZudContext } = useUserContext();
  const { refreshUserPaymentInformation } = usePaymentMethodsContext();

  return useMigrateStripeCustomerGlobal(async () => {
    await refreshZudContext();
    // Cards can also have come to a customer whom the payment provider knew already.
    await refreshUserPaymentInformation();
  });
}
