import type { Invoice } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useCompletePrepaidSubscriptionCheckoutGlobal } from '@/features/plans/completion/useCompletePrepaidSubscriptionCheckoutGlobal';
import { usePlanWizardCompletion } from './usePlanWizardCompletion';

/** Unless given, the invoice and the zip code are those of the sign-up. */
export function useCompletePrepaidSubscriptionWithPlanWizard(
  onSkip?: () => void,
  invoice?: Invoice | null,
  purchaserZipCode?: string | null,
  onInvoiceUpdated?: (invoice: Invoice) => unknown,
) {
  const { isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { defaultPaymentMethod } = usePaymentMethodsContext();

  return useCompletePrepaidSubscriptionCheckoutGlobal({
    ...usePlanWizardCompletion(onSkip),
    invoice,
    purchaserZipCode,
    onInvoiceUpdated,
    paymentMethodId: defaultPaymentMethod?.id,
    vehicleId: isChargePerVehicleMulti ? selectedVehicle?.id : undefined,
    requiresVehicleId: isChargePerVehicleMulti,
  });
}
