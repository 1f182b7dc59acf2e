import type { AccountContextRecord } from '@/core';
import { getIsSkippedVehicle } from '@/features/garage/getIsSkippedVehicle';
import { useAccountManagerVehicleEndpoints } from '@/features/garage/useAccountManagerVehicleEndpoints';
import { useAccountChangeApi } from '@/features/memberships/useAccountChangeApi';
import { useServed } from './ServedContext';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useAccountChange } from './useAccountChange';
import { useVehicleContextAttendantApp } from './VehicleContextAttendantApp';

/** Takes cars off the account of the customer who is served. */
export function useRemoveVehicleAttendantApp() {
  const { removeVehicle } = useAccountManagerVehicleEndpoints();
  const { getAccount } = useAccountChangeApi();
  const changeAccount = useAccountChange();
  const { getServed } = useServed();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { currentVehicle, setVehicleId, addedVehicleId, setAddedVehicleId } = useVehicleContextAttendantApp();
  const { account, accountVehicles = [] } = impersonatedUserZudContext?.accountContext ?? {};

  return {
    async removeSelectedVehicleInStorage() {
      if (!currentVehicle) return;
      const { vehicleId, vehicle } = currentVehicle;
      await changeAccount(() => removeVehicle(vehicle.account_id, vehicleId));
      if (getServed().vehicleId !== vehicleId) return;
      const next = accountVehicles.find(other => other.vehicleId !== vehicleId);
      setVehicleId(next?.vehicleId, { isVehicleChosen: false });
    },

    /** Only what this sale has added, and nobody would know again. */
    async removeSkippedVehicleInStorage() {
      if (!addedVehicleId || !account) return;
      setAddedVehicleId(undefined);
      const accountId = account.external_id__c;
      // Asks for the account anew: a plan may have been paid whose answer was lost.
      if (!isUnused(await getAccount(accountId), addedVehicleId)) return;
      await changeAccount(() => removeVehicle(accountId, addedVehicleId));
      // The customer's other cars don't stand at the lane.
      if (getServed().vehicleId === addedVehicleId) setVehicleId(null);
    },
  };
}

/** Neither plate, details, tag nor plan. */
function isUnused({ accountVehicles, subscription }: AccountContextRecord, wantedId: number) {
  const added = accountVehicles.find(({ vehicleId }) => vehicleId === wantedId);
  return (
    !!added &&
    !subscription &&
    getIsSkippedVehicle(added.vehicle.vif_id, added.subscription?.id) &&
    !added.vehicle.license_plate_number &&
    !added.vehicle.does_not_have_license_plate
  );
}
