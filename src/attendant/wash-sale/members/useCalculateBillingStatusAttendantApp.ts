import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { calculateBillingStatusFromSubscription } from '@/features/accounts/billingStatus';

/** How the membership at the lane is paid: that of the account, else that of the car. */
export function useCalculateBillingStatusAttendantApp() {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const subscription = impersonatedUserZudContext?.accountContext.subscription ?? currentVehicle?.subscription;
  return calculateBillingStatusFromSubscription(subscription?.status, subscription?.cancel_at_period_end ?? false);
}
