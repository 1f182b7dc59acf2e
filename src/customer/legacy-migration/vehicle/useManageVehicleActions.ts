import { use } from 'react';
import { calculateHasJoined } from '@/common';
import { useModal } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAddVehicleCustomerApp } from '@/customer/garage/add/useAddVehicleCustomerApp';
import { useCorrectVehicle } from '@/customer/garage/add/useCorrectVehicle';
import { useMigrationNavAfterVehicle } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useAction } from '@/ui';
import { usePlanVehicles } from './PlanVehiclesContext';
import { useFindExistingVehicleCustomerApp } from './useFindExistingVehicleCustomerApp';

/** Puts the vehicle of the plan into the garage, or changes the one that is there, and goes on to the payment. */
export function useManageVehicleActions(posPlan: PosPlan) {
  const { showError } = useModal();
  const { selectVehicle } = useGarageContext();
  const { modifyVehicleLicensePlateOnly, removeVehicle } = use(AccountVehicleManagerContext);
  const correctVehicle = useCorrectVehicle();
  const { addVehicle, addVehicleLicensePlateOnlyAndSelect, addSkippedVehicle } = useAddVehicleCustomerApp();
  const { migrationNavAfterVehicle } = useMigrationNavAfterVehicle(posPlan);
  const findExistingVehicle = useFindExistingVehicleCustomerApp();
  const { planVehicles, changePlanVehicle } = usePlanVehicles();
  const { accountVehicles } = useAccountsContext().accountContext;
  const findVehicle = (id?: number) => accountVehicles.find(({ vehicleId }) => vehicleId === id);
  // Whoever comes back from the payment corrects this one.
  const added = findVehicle(planVehicles[posPlan.pos_plan_id]?.addedId);

  const settle =
    <Values extends VehicleFormValues>(
      add: (values: Values) => Promise<{ id: number } | undefined>,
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

      const present = existing ?? added;
      let addedId = added?.vehicleId;
      if (present) {
        const { vehicleId, vehicle } = present;
        await selectVehicle(vehicleId, vehicle.account_id);
        await modify(vehicleId, values, vehicle.account_id, true);
      } else {
        addedId = (await add(values))?.id;
      }
      if (present && addedId && addedId !== present.vehicleId) {
        // The plan has turned out to be that of another car.
        await removeVehicle(addedId).catch(() => {
          // Reported by the request. The customer finds it in the garage.
        });
        addedId = undefined;
      }
      // A car that was there before has its details in the garage. With another plate they'd be those of the wrong one.
      changePlanVehicle(posPlan.pos_plan_id, { addedId, details: addedId ? values : undefined });
      migrationNavAfterVehicle();
    };

  const skip = useAction(async () => {
    if (!added) {
      const vehicle = await addSkippedVehicle();
      const isNew = vehicle && !findVehicle(vehicle.id);
      changePlanVehicle(posPlan.pos_plan_id, { addedId: isNew ? vehicle.id : undefined });
    }
    migrationNavAfterVehicle();
  }, "We've encountered an error. Please contact support.");

  return {
    vehicleAction: settle<VehicleFormValues>(addVehicle, correctVehicle),
    licensePlateAction: settle<LicensePlate>(addVehicleLicensePlateOnlyAndSelect, modifyVehicleLicensePlateOnly),
    skipVehicle: skip.run,
  };
}
