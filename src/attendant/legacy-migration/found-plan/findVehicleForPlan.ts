import type { AccountVehicle } from '@/core';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';

export interface Plate {
  license_plate_number?: string | null;
  license_plate_state?: string | null;
}

interface WantedVehicle extends Plate {
  /** The car that staff have chosen. */
  vehicleId?: number | null;
}

/**
 * The car of the account that an earlier plan is brought along to: the one that staff have chosen, else the one with the
 * plan's plate. A car has room for one plan, so one that is a member keeps its own.
 */
export function findVehicleForPlan(
  accountVehicles: AccountVehicle[],
  { vehicleId, ...plate }: WantedVehicle,
): { vehicle?: AccountVehicle; isTaken: boolean } {
  const chosen = accountVehicles.find(candidate => candidate.vehicleId === vehicleId);
  if (chosen && hasNoPlan(chosen)) return { vehicle: chosen, isTaken: false };

  const withPlate = accountVehicles.find(vehicle => hasPlate(vehicle, plate));
  return withPlate && !hasNoPlan(withPlate) ? { isTaken: true } : { vehicle: withPlate, isTaken: false };
}

/** No car is known by an incomplete plate. */
export function hasPlate({ vehicle }: AccountVehicle, { license_plate_number, license_plate_state }: Plate) {
  return (
    !!license_plate_number &&
    !!license_plate_state &&
    isSame(vehicle.license_plate_number, license_plate_number) &&
    isSame(vehicle.license_plate_state, license_plate_state)
  );
}

const isSame = (one: string | null | undefined, other: string) => one?.toUpperCase() === other.toUpperCase();
