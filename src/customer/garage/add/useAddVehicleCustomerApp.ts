import { use } from 'react';
import type { AccountVehicle } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useAddVehicle } from '@/features/garage/add/useAddVehicle';
import { useGarageContext } from '@/features/garage/GarageContext';

/** Adds vehicles to the account that is selected. The new one stands selected at the front of the garage. */
export function useAddVehicleCustomerApp() {
  const { accountContext } = useAccountsContext();
  const { addVehicle, addVehicleLicensePlateOnly, addSkippedVehicle } = use(AccountVehicleManagerContext);
  const { setVehiclesRaw, selectVehicle } = useGarageContext();

  const putFirstAndSelect = async (accountVehicle: AccountVehicle) => {
    const { vehicleId, vehicle } = accountVehicle;
    setVehiclesRaw(vehicles => [accountVehicle, ...vehicles.filter(other => other.vehicleId !== vehicleId)]);
    await selectVehicle(vehicleId, vehicle.account_id);
  };

  return useAddVehicle({
    accountContext,
    handleAddVehicle: addVehicle,
    handleAddVehicleLicensePlateOnly: addVehicleLicensePlateOnly,
    handleAddSkippedVehicle: addSkippedVehicle,
    onAddVehicleComplete: putFirstAndSelect,
    onSkippedVehicleExists: putFirstAndSelect,
  });
}
