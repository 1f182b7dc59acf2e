import { use } from 'react';
import { calculateHasJoined } from '@/common';
import { useModal } from '@/core';
import { useAddVehicleCustomerApp } from '@/customer/garage/add/useAddVehicleCustomerApp';
import { useMigrationNavAfterVehicle } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useFindExistingVehicleCustomerApp } from './useFindExistingVehicleCustomerApp';

/** Puts the vehicle of the plan into the garage, or changes the one that is there, and goes on to the payment. */
export function useManageVehicleActions(posPlan: PosPlan) {
  const { showError } = useModal();
  const { selectVehicle } = useGarageContext();
  const { modifyVehicle, modifyVehicleLicensePlateOnly } = use(AccountVehicleManagerContext);
  const { addVehicle, addVehicleLicensePlateOnlyAndSelect } = useAddVehicleCustomerApp();
  const { migrationNavAfterVehicle } = useMigrationNavAfterVehicle(posPlan);
  const findExistingVehicle = useFindExistingVehicleCustomerApp();

  const settle =
    <Values extends VehicleFormValues>(
      add: (values: Values) => Promise<unknown>,
      modify: (vehicleId: number, values: Values, accountId: string, ignoreTransferDate: boolean) => Promise<unknown>,
    ) =>
    async (values: Values) => {
      const existing = findExistingVehicle(values.license_plate_number, values.license_plate_state);
      if (calculateHasJoined(existing?.subscription)) {
        showError(
          'There is already a vehicle with an active subscription in your garage with this license plate number',
        );
        return;
      }
      if (existing) {
        const { vehicleId, vehicle } = existing;
        await selectVehicle(vehicleId, vehicle.account_id);
        await modify(vehicleId, values, vehicle.account_id, true);
      } else {
        await add(values);
      }
      migrationNavAfterVehicle();
    };

  return {
    vehicleAction: settle<VehicleFormValues>(addVehicle, modifyVehicle),
    licensePlateAction: settle<LicensePlate>(addVehicleLicensePlateOnlyAndSelect, modifyVehicleLicensePlateOnly),
  };
}
