import { calculateHasJoined } from '@/common';
import type { AccountVehicle } from '@/core';

interface WantedVehicle {
  /** The car that is served. */
  vehicleId?: number | null;
  license_plate_number?: string | null;
  license_plate_state?: string | null;
}

/**
 * The car of the account that an earlier plan is brought along to: the one that is served, else the one with the plan's
 * plate. A car has room for one plan, so one that is a member keeps its own.
 */
export function findVehicleForPlan(
  accountVehicles: AccountVehicle[],
  { vehicleId, license_plate_number, license_plate_state }: WantedVehicle,
): { vehicle?: AccountVehicle; isTaken: boolean } {
  const isFree = ({ subscription }: AccountVehicle) => !calculateHasJoined(subscription);
  const served = accountVehicles.find(candidate => candidate.vehicleId === vehicleId);
  if (served && isFree(served)) return { vehicle: served, isTaken: false };

  if (!license_plate_number || !license_plate_state) return { isTaken: false };
  const withPlate = accountVehicles.find(
    ({ vehicle }) =>
      isSame(vehicle.license_plate_number, license_plate_number) &&
      isSame(vehicle.license_plate_state, license_plate_state),
  );
  return withPlate && !isFree(withPlate) ? { isTaken: true } : { vehicle: withPlate, isTaken: false };
}

const isSame = (one: string | null | undefined, other: string) => one?.toUpperCase() === other.toUpperCase();
