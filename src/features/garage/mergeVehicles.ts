import type { AccountContextRecord, AccountVehicle } from '@/core';

/**
 * Brings the account's vehicles in a list up to date, and drops those that have left the account. Whoever adds a
 * vehicle puts it into the list.
 */
export function mergeVehicles(vehicles: AccountVehicle[], { account, accountVehicles }: AccountContextRecord) {
  const present = new Map(accountVehicles.map(vehicle => [vehicle.vehicleId, vehicle]));
  return vehicles.flatMap(vehicle => {
    if (vehicle.vehicle.account_id !== account.external_id__c) return vehicle;
    return present.get(vehicle.vehicleId) ?? [];
  });
}
