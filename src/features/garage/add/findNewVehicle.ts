import type { AccountVehicle } from '@/core';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';

/**
 * The vehicle that an add has brought. Someone else may have added one to the account meanwhile, and the server may have
 * given the plate to a vehicle that was there already.
 */
export function findNewVehicle(before: AccountVehicle[], after: AccountVehicle[], plate?: Partial<LicensePlate>) {
  const known = new Set(before.map(({ vehicleId }) => vehicleId));
  const added = after.filter(({ vehicleId }) => !known.has(vehicleId));

  if (!plate?.license_plate_state || !plate.license_plate_number) return findLatest(added);
  const hasPlate = ({ vehicle }: AccountVehicle) => isSamePlate(vehicle, plate);
  return added.find(hasPlate) ?? after.find(hasPlate) ?? findLatest(added);
}

export function isSamePlate(one: Partial<LicensePlate>, other: Partial<LicensePlate>) {
  return (
    one.license_plate_state === other.license_plate_state && one.license_plate_number === other.license_plate_number
  );
}

function findLatest(vehicles: AccountVehicle[]) {
  const changedAt = ({ vehicle }: AccountVehicle) => Date.parse(vehicle.last_modified ?? '') || 0;
  return [...vehicles].sort((one, other) => changedAt(one) - changedAt(other)).at(-1);
}
