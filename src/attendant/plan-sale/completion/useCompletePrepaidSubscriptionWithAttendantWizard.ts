import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAccountApproach } from '@/common';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useCompletePrepaidSubscriptionCheckoutGlobal } from '@/features/plans/completion/useCompletePrepaidSubscriptionCheckoutGlobal';
import { useCompletionSteps } from './useCompletionSteps';

/** Ends the sale of a plan whose whole term is paid at once. */
export function useCompletePrepaidSubscriptionWithAttendantWizard(posPlanId?: PosPlanId | null) {
  const { steps, watchCompletion } = useCompletionSteps(posPlanId);
  const { refreshUserAccountContext } = useUserContextAttendantApp();
  const { vehicleId } = useVehicleContextAttendantApp();
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const requiresVehicleId = useEffectiveAccountApproach() === EAccountApproach.ChargePerVehicleMulti;

  return watchCompletion(
    useCompletePrepaidSubscriptionCheckoutGlobal({
      ...steps,
      paymentMethodId: defaultPaymentMethod?.id,
      vehicleId: requiresVehicleId ? vehicleId : undefined,
      requiresVehicleId,
      refresh: refreshUserAccountContext,
    }),
  );
}
