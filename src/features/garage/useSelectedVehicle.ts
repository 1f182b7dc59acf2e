import { useState } from 'react';
import {
  type AccountContextRecord,
  SecureStoreService,
  useDebouncedEffect,
  useImpersonationModeContext,
  useLatestRequest,
  useOnChange,
} from '@/core';
import type { GarageVehicle, OwnVehicle } from '@/features/vehicles/GarageVehicle';
import { toGarageVehicle } from '@/features/vehicles/toGarageVehicle';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';

/**
 * The vehicle that is selected for an account, as it was last on this device. Each account keeps its own, so that the
 * vehicle and the account that a wash is charged to change together.
 */
export function useSelectedVehicle(
  garageVehicles: GarageVehicle[],
  { account, accountVehicles }: AccountContextRecord,
) {
  const { impersonationMode } = useImpersonationModeContext();
  const accountId = account.external_id__c;
  const reads = useLatestRequest(accountId);
  // `null` stands for the guest vehicle. There is no value before the stored one is read.
  const [selectedIds, setSelectedIds] = useState<Partial<Record<string, number | null>>>({});
  const selectedVehicleId = selectedIds[accountId];
  const [lastShown, setLastShown] = useState<OwnVehicle>();

  const isOnAccount = (id: number) => accountVehicles.some(({ vehicleId }) => vehicleId === id);
  const getFirst = () => accountVehicles[0]?.vehicleId ?? null;

  // Each account has a selection of its own.
  useOnChange(async () => {
    // The guest vehicle is chosen for one time only. Whoever acts for a customer selects the vehicle too.
    if (selectedVehicleId || impersonationMode === 'User') return;

    const isLatest = reads.begin();
    // A failure is reported by the store, and counts as nothing stored.
    const stored = await SecureStoreService.getItemAsync(keyOf(accountId)).catch(() => undefined);
    if (!isLatest()) return;
    const last = Number(stored);
    const id = isOnAccount(last) ? last : getFirst();
    setSelectedIds(ids => ({ ...ids, [accountId]: impersonationMode === 'Guest' ? null : id }));
  }, [accountId]);

  // Whoever removes a vehicle here chooses the next one right after. One that was removed elsewhere leaves the first.
  useDebouncedEffect(() => {
    if (selectedVehicleId && !isOnAccount(selectedVehicleId)) {
      setSelectedIds(ids => ({ ...ids, [accountId]: getFirst() }));
    }
  }, [accountVehicles]);

  /** `ownerId` is the account that the vehicle belongs to. */
  const selectVehicle = async (vehicleId: number | null | undefined, ownerId: string) => {
    if (ownerId === accountId) reads.outdate();
    setSelectedIds(ids => ({ ...ids, [ownerId]: vehicleId ?? null }));
    await SecureStoreService.setItemAsync(keyOf(ownerId), vehicleId == null ? GUEST_CAR : String(vehicleId));
  };

  // Nobody waits for colours and pictures to be washed.
  const { sideUrl, threeQuarterUrl } = useGuestVehicle();
  const selected = accountVehicles.find(({ vehicleId }) => vehicleId === selectedVehicleId);
  const withoutPictures = selected && {
    ...toGarageVehicle(selected, undefined, { sideUrl, threeQuarterUrl }),
    make: '',
    model: '',
  };

  const shown = garageVehicles.find(
    ({ id, accountVehicle }) => id === selectedVehicleId && accountVehicle.vehicle?.account_id === accountId,
  );
  if (shown?.id != null && shown !== lastShown) setLastShown(shown);
  // While the list is empty during a reload the selected vehicle stays.
  const selectedVehicle = lastShown?.id === selectedVehicleId ? lastShown : withoutPictures;

  return { selectedVehicleId, selectedVehicle, selectVehicle };
}

const GUEST_CAR = 'GUEST-CAR';

function keyOf(accountId: string) {
  return `${accountId}-selected-vehicle`;
}
