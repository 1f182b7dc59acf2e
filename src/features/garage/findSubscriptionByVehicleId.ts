import type { AccountContextRecord } from '@/core';

export function findSubscriptionByVehicleId({ accountVehicles }: AccountContextRecord, id: number) {
  return accountVehicles.find(({ vehicleId }) => vehicleId === id)?.subscription ?? undefined;
}
