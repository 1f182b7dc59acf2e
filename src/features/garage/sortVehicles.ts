import { compareTexts } from '@/common';
import type { AccountVehicle } from '@/core';

/**
 * A new list with the selected vehicle first, then the others of its account, then those of the other accounts by
 * account. Vehicles of one account keep their order, and without a selected vehicle all do.
 */
export function sortVehicles(vehicles: AccountVehicle[], selectedId: number | null | undefined): AccountVehicle[] {
  if (selectedId == null) return [...vehicles];

  const selectedAccountId = vehicles.find(({ vehicleId }) => vehicleId === selectedId)?.vehicle.account_id;
  const rank = ({ vehicleId, vehicle }: AccountVehicle) => {
    if (vehicleId === selectedId) return 0;
    return vehicle.account_id === selectedAccountId ? 1 : 2;
  };
  return [...vehicles].sort(
    (one, other) => rank(one) - rank(other) || compareTexts(one.vehicle.account_id, other.vehicle.account_id),
  );
}
