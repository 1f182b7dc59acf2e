import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useManageUserSubscriptionActions } from '@/attendant/acting-for/membership/useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from '@/attendant/acting-for/membership/useManageVehicleActionsAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useWhileServed } from './useWhileServed';

/** Cancels the customer's membership, or that of their car, at the end of its paid period. */
export function useManageMembershipCancelPlan() {
  const { isChargePerVehicleMulti, selectedSubscription } = useAccountDataNullableAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { removeVehicleSubscriptions } = useManageVehicleActionsAttendantApp();
  const { cancelUserSubscription } = useManageUserSubscriptionActions();
  const whileServed = useWhileServed();

  return async (comment: string | undefined, cancellationReasonId: number) => {
    if (!selectedSubscription?.id) throw new Error('No subscription selected');
    const cancellation = { cancellationReasonId, comment, cancelAtPeriodEnd: true } as const;
    if (!isChargePerVehicleMulti) {
      await whileServed(() => cancelUserSubscription(cancellation));
      return;
    }
    // Without a vehicle, all plans of the account would go.
    if (!currentVehicle) throw new Error('No vehicle is selected whose plan could be cancelled.');
    await whileServed(() => removeVehicleSubscriptions({ ...cancellation, vehicleIds: [currentVehicle.vehicleId] }));
  };
}
