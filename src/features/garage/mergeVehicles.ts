import type { AccountContextRecord, AccountVehicle } from '@/core';

/** Brings the account's vehicles in a list up to date: new ones come first, and those that have left it go. */
export function mergeVehicles(vehicles: AccountVehicle[], { account, accountVehicles }: AccountContextRecord) {
  const listedIds = new Set(vehicles.map(({ vehicleId }) => vehicleId));
  const present = new Map(accountVehicles.map(vehicle => [vehicle.vehicleId, vehicle]));
  const added = accountVehicles.filter(({ vehicleId }) => !listedIds.has(vehicleId));
  const listed = vehicles.flatMap(vehicle => {
    if (vehicle.vehicle.account_id !== account.external_id__c) return vehicle;
    return present.get(vehicle.vehicleId) ?? [];
  });
  return [...added, ...listed];
}
