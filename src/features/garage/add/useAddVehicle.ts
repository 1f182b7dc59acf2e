import type { AccountContextRecord, AccountVehicle } from '@/core';
import type { AccountVehicleManager } from '@/features/garage/AccountVehicleManagerContext';
import { getIsSkippedVehicle } from '@/features/garage/getIsSkippedVehicle';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { findNewVehicle, isSamePlate } from './findNewVehicle';

interface AddVehicleSetup {
  /** The account that gets the vehicle. */
  accountContext?: AccountContextRecord;
  handleAddVehicle: AccountVehicleManager['addVehicle'];
  handleAddVehicleLicensePlateOnly: AccountVehicleManager['addVehicleLicensePlateOnly'];
  handleAddSkippedVehicle: AccountVehicleManager['addSkippedVehicle'];
  handleAddVehicleNoPlateRfidOnly?: (rfidNumber: string) => Promise<AccountContextRecord | undefined>;
  /** The add ends when this does, and fails with it. */
  onAddVehicleComplete: (accountVehicle: AccountVehicle, accountContext: AccountContextRecord) => Promise<unknown>;
  onSkippedVehicleExists: (accountVehicle: AccountVehicle) => Promise<unknown>;
}

/** Adds vehicles to an account and hands the new one on. Each operation answers it, if there is one. */
export function useAddVehicle({
  accountContext,
  handleAddVehicle,
  handleAddVehicleLicensePlateOnly,
  handleAddSkippedVehicle,
  handleAddVehicleNoPlateRfidOnly,
  onAddVehicleComplete,
  onSkippedVehicleExists,
}: AddVehicleSetup) {
  const present = accountContext?.accountVehicles ?? [];

  const complete = async (changed: AccountContextRecord | undefined, values?: VehicleFormValues) => {
    const added = changed && findNewVehicle(present, changed.accountVehicles, values);
    if (added) await onAddVehicleComplete(added, changed);
    return added?.vehicle;
  };

  return {
    addVehicle: async (values: VehicleFormValues, vehicleData?: unknown) =>
      complete(await handleAddVehicle(values, vehicleData), values),

    addVehicleLicensePlateOnlyAndSelect: async (
      plate: Parameters<AccountVehicleManager['addVehicleLicensePlateOnly']>[0],
    ) => complete(await handleAddVehicleLicensePlateOnly(plate), plate),

    /** For whoever tells nothing of the vehicle, or only its plate. One of a kind is enough for an account. */
    async addSkippedVehicle(
      license_plate_state?: string | null,
      license_plate_number?: string | null,
      doesNotHaveLicensePlate?: boolean,
    ) {
      const plate = { license_plate_state, license_plate_number };
      const existing = present.find(
        ({ vehicle }) =>
          getIsSkippedVehicle(vehicle.vif_id, vehicle.subscription_id) &&
          (!license_plate_number || isSamePlate(vehicle, plate)),
      );
      if (existing) {
        await onSkippedVehicleExists(existing);
        return existing.vehicle;
      }
      return complete(
        await handleAddSkippedVehicle(license_plate_state, license_plate_number, doesNotHaveLicensePlate),
        plate,
      );
    },

    async addVehicleNoPlateRfidOnlyAndSelect({ rfid_number }: { rfid_number: string }) {
      if (!handleAddVehicleNoPlateRfidOnly || !rfid_number) return undefined;
      return complete(await handleAddVehicleNoPlateRfidOnly(rfid_number));
    },
  };
}
