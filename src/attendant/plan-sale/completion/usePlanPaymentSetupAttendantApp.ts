import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { PlanPaymentSetup } from '@/features/plans/sign-up/ProcessPayment';
import { usePlanSignupEndpointsAttendantApp } from './usePlanSignupEndpointsAttendantApp';

/** The customer at the lane, or their car, as they join a plan or change theirs. */
export function usePlanPaymentSetupAttendantApp() {
  const { served } = useServed();
  const { refreshUserAccountContext } = useUserContextAttendantApp();
  const { vehicleId } = useVehicleContextAttendantApp();
  const { selectedSubscription, hasFleetPlan, memberPriceId, memberDatabasePriceId } =
    useAccountDataNullableAttendantApp();

  return {
    ...usePlanSignupEndpointsAttendantApp(),
    accountApproach: useEffectiveAccountApproach(),
    existingSubscription: selectedSubscription,
    hasFleetPlan,
    memberPriceId,
    memberDatabasePriceId,
    vehicleId,
    tunnelSessionId: served.sessionId,
    refresh: refreshUserAccountContext,
  } satisfies PlanPaymentSetup;
}
