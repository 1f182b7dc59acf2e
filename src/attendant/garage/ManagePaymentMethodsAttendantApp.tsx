import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { ManagePaymentMethodsGlobal } from '@/features/payment-methods/ManagePaymentMethodsGlobal';

/** The cards of the customer who is served. */
export function ManagePaymentMethodsAttendantApp() {
  return <ManagePaymentMethodsGlobal accountApproach={useEffectiveAccountApproach()} />;
}
