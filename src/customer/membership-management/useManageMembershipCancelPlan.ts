import { use } from 'react';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';

/** Cancels the selected membership at the end of its paid period. */
export function useManageMembershipCancelPlan() {
  const { isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { removeVehicleSubscriptions } = use(AccountVehicleManagerContext);
  const { cancelSubscription } = useAccountUserManager();

  return async (comment: string | undefined, cancellationReasonId: number) => {
    const cancellation = { cancellationReasonId, comment, cancelAtPeriodEnd: true } as const;
    if (!isChargePerVehicleMulti) {
      await cancelSubscription(cancellation);
      return;
    }
    // Without a vehicle, all plans of the account would go.
    if (!selectedVehicle) throw new Error('No vehicle is selected whose plan could be cancelled.');
    await removeVehicleSubscriptions({ ...cancellation, vehicleIds: [selectedVehicle.id] });
  };
}
