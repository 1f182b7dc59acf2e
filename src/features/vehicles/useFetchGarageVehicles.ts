import { useState } from 'react';
import { type AccountVehicle, ErrorUtility, useEvoxApi } from '@/core';
import type { ColorRecord, OwnVehicle } from './GarageVehicle';
import { ImageUtility } from './ImageUtility';
import { toGarageVehicle, type VehicleUrls } from './toGarageVehicle';
import { useGuestVehicle } from './useGuestVehicle';

/**
 * Turns vehicles of accounts into those of the garage, in the same order, with their pictures ready to be shown. Where
 * the data of their colours can't be loaded, the vehicles come without it.
 */
export function useFetchGarageVehicles() {
  const { post } = useEvoxApi();
  const { sideUrl, threeQuarterUrl } = useGuestVehicle();
  const defaultUrls = { sideUrl, threeQuarterUrl };
  const [colorRecords] = useState(() => new Map<number, ColorRecord>());
  const [failedColorIds] = useState(() => new Set<number>());
  const [prefetched] = useState(() => new Set<string>());

  const fetchColors = async (vehicles: AccountVehicle[]) => {
    const colorIds = vehicles.flatMap(({ vehicle: { color_id } }) =>
      color_id == null || colorRecords.has(color_id) ? [] : [color_id],
    );
    if (!colorIds.length) return;

    await post<ColorRecord[] | undefined>('get-color-data', { colorIds }).then(
      answer => {
        for (const record of answer ?? []) colorRecords.set(record.color.id, record);
        for (const id of colorIds) failedColorIds.delete(id);
      },
      () => {
        // Reported by the request.
        for (const id of colorIds) failedColorIds.add(id);
      },
    );
  };

  const prefetch = async (vehicles: VehicleUrls[]) => {
    const urls = vehicles.flatMap(({ sideUrl, threeQuarterUrl }) => [sideUrl, threeQuarterUrl]);
    const missing = urls.filter(url => !prefetched.has(url));
    try {
      await ImageUtility.prefetchImages(missing);
    } catch (error) {
      ErrorUtility.captureError(error);
    }
    for (const url of missing) prefetched.add(url);
  };

  const fetchGarageVehicles = async (vehicles: AccountVehicle[]): Promise<OwnVehicle[]> => {
    await fetchColors(vehicles);
    const garageVehicles = vehicles.map(vehicle =>
      toGarageVehicle(vehicle, colorRecords.get(vehicle.vehicle.color_id), defaultUrls),
    );
    await prefetch([...garageVehicles, defaultUrls]);
    return garageVehicles;
  };

  /** Whether it is worth asking again. Another request may have brought the colour since. */
  const hasFailedColors = (vehicles: OwnVehicle[]) =>
    vehicles.some(({ color, accountVehicle: { vehicle } }) => {
      return !color && (failedColorIds.has(vehicle.color_id) || colorRecords.has(vehicle.color_id));
    });

  return { fetchGarageVehicles, hasFailedColors };
}
