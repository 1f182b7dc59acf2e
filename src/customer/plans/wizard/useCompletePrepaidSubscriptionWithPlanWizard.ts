import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useCompletePrepaidSubscriptionCheckoutGlobal } from '@/features/plans/completion/useCompletePrepaidSubscriptionCheckoutGlobal';
import { usePlanWizardCompletion } from './usePlanWizardCompletion';

export function useCompletePrepaidSubscriptionWithPlanWizard(onSkip?: () => void) {
  const { isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { defaultPaymentMethod } = usePaymentMethodsContext();

  return useCompletePrepaidSubscriptionCheckoutGlobal({
    ...usePlanWizardCompletion(onSkip),
    paymentMethodId: defaultPaymentMethod?.id,
    vehicleId: isChargePerVehicleMulti ? selectedVehicle?.id : undefined,
    requiresVehicleId: isChargePerVehicleMulti,
  });
}
