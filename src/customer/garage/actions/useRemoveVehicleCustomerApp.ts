import { use } from 'react';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { getIsSkippedVehicle } from '@/features/garage/getIsSkippedVehicle';

/** Removes the selected vehicle from its account, and selects the next one. */
export function useRemoveVehicleCustomerApp() {
  const { removeVehicle } = use(AccountVehicleManagerContext);
  const { garageState, selectedVehicle, selectVehicle } = useGarageContext();
  const { selectedSubscription } = useAccountData();

  const removeSelectedVehicleInStorage = async () => {
    if (!selectedVehicle) return;
    const { id, accountVehicle } = selectedVehicle;
    await removeVehicle(id);

    const next = garageState.garageVehicles.find(vehicle => vehicle.id !== id);
    const nextAccountId = next?.accountVehicle.vehicle?.account_id;
    await selectVehicle(nextAccountId ? next.id : null, nextAccountId ?? accountVehicle.vehicle.account_id).catch(
      () => {
        // The customer has read why the next one's account can't be shown. This vehicle is removed all the same.
      },
    );
  };

  return {
    removeSelectedVehicleInStorage,

    /** Only a vehicle of which nothing is known, such as one left behind by a step that was skipped. */
    async removeSkippedVehicleInStorage() {
      const { vif_id, license_plate_number } = selectedVehicle?.accountVehicle.vehicle ?? {};
      if (getIsSkippedVehicle(vif_id, selectedSubscription?.id) && !license_plate_number) {
        await removeSelectedVehicleInStorage();
      }
    },
  };
}
