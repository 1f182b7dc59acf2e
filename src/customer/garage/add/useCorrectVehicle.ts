import { use } from 'react';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** Gives the step that saves what the form of a known vehicle holds. Where it tells only the plate, the rest stays. */
export function useCorrectVehicle() {
  const { modifyVehicle, modifyVehicleLicensePlateOnly } = use(AccountVehicleManagerContext);

  return (vehicleId: number, values: VehicleFormValues, accountId?: string, ignoreTransferDate?: boolean) =>
    (values.year ? modifyVehicle : modifyVehicleLicensePlateOnly)(vehicleId, values, accountId, ignoreTransferDate);
}
