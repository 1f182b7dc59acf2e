import type { AccountContextRecord, AccountVehicle } from '@/core';
import { getIsSkippedVehicle } from './getIsSkippedVehicle';

/** The vehicle that a change has just added, told by its looks: of several it is the newest. */
export function findAddedVehicle(
  { accountVehicles }: AccountContextRecord,
  isWanted: (vehicle: AccountVehicle['vehicle']) => boolean,
): AccountVehicle | undefined {
  return accountVehicles
    .filter(({ vehicle }) => isWanted(vehicle))
    .sort((one, other) => createdAt(other) - createdAt(one) || other.vehicleId - one.vehicleId)[0];
}

/** For a vehicle of which only the plate or the tag is known, or not even that. */
export function findAddedSkippedVehicle(accountContext: AccountContextRecord) {
  return findAddedVehicle(
    accountContext,
    ({ vif_id, subscription_id, color_id }) => getIsSkippedVehicle(vif_id, subscription_id) && color_id === -1,
  );
}

function createdAt({ vehicle }: AccountVehicle) {
  return Date.parse(vehicle.created) || 0;
}
