import type { AccountVehicle } from '@/core';

/** Gives the function that finds the vehicle of a plate, in whatever letter case. Cars without one are told apart. */
export function useFindExistingVehicleGlobal(accountVehicles?: AccountVehicle[] | null) {
  return (licensePlateNumber?: string | null, licensePlateState?: string | null) =>
    accountVehicles?.find(
      ({ vehicle }) =>
        !!licensePlateNumber &&
        isSameText(vehicle.license_plate_state, licensePlateState) &&
        isSameText(vehicle.license_plate_number, licensePlateNumber),
    );
}

function isSameText(one?: string | null, other?: string | null) {
  return one?.toUpperCase() === other?.toUpperCase();
}
