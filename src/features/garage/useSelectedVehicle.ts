import { useEffect, useEffectEvent, useState } from 'react';
import { type AccountContextRecord, SecureStoreService, useImpersonationModeContext, useLatestRequest } from '@/core';
import type { GarageVehicle, OwnVehicle } from './GarageVehicle';

/** The vehicle that is selected for an account, as it was last on this device. */
export function useSelectedVehicle(
  garageVehicles: GarageVehicle[],
  { account, accountVehicles }: AccountContextRecord,
) {
  const { impersonationMode } = useImpersonationModeContext();
  const reads = useLatestRequest();
  // `null` stands for the guest vehicle. There is no value before the stored one is read.
  const [selectedVehicleId, setSelectedVehicleId] = useState<number | null>();
  const [lastShown, setLastShown] = useState<OwnVehicle>();
  const accountId = account.external_id__c;

  const restore = useEffectEvent(async () => {
    const isLatest = reads.begin();
    const isChosen = accountVehicles.some(({ vehicleId }) => vehicleId === selectedVehicleId);
    // The choice of a vehicle brings its account here, and may not be stored yet. Whoever acts for a customer selects
    // the vehicle too.
    if (isChosen || impersonationMode === 'User') return;

    // A failure is reported by the store, and counts as nothing stored.
    const stored = await SecureStoreService.getItemAsync(keyOf(accountId)).catch(() => undefined);
    if (!isLatest()) return;
    if (impersonationMode === 'Guest') setSelectedVehicleId(null);
    else if (stored && stored !== GUEST_CAR) setSelectedVehicleId(Number(stored));
    else setSelectedVehicleId(accountVehicles[0]?.vehicleId ?? null);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has a selection of its own
  useEffect(() => void restore(), [accountId]);

  /** `ownerId` is the account that the vehicle belongs to. */
  const selectVehicle = async (vehicleId: number | null | undefined, ownerId: string) => {
    reads.outdate();
    setSelectedVehicleId(vehicleId ?? null);
    await SecureStoreService.setItemAsync(keyOf(ownerId), vehicleId == null ? GUEST_CAR : String(vehicleId));
  };

  const shown = garageVehicles.find(vehicle => vehicle.id !== null && vehicle.id === selectedVehicleId);
  if (shown?.id != null && shown !== lastShown) setLastShown(shown);
  // While the list is empty during a reload the selected vehicle stays.
  const selectedVehicle = lastShown?.id === selectedVehicleId ? lastShown : undefined;

  return { selectedVehicleId, selectedVehicle, selectVehicle };
}

const GUEST_CAR = 'GUEST-CAR';

function keyOf(accountId: string) {
  return `${accountId}-selected-vehicle`;
}
