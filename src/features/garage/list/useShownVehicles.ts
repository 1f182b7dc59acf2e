import { useRef } from 'react';
import { useOnChange } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

interface ShownVehiclesOptions {
  vehicleFilter?: (vehicle: GarageVehicle) => boolean;
  hideGuestVehicle?: boolean;
  /** The caller is loading whatever the garage belongs to. */
  loadingExternal?: boolean;
}

/** What the list shows of the garage, and the step that brings more of it. */
export function useShownVehicles({
  vehicleFilter,
  hideGuestVehicle = false,
  loadingExternal = false,
}: ShownVehiclesOptions) {
  const { garageState, searchFilter, fetchNextPage } = useGarageContext();
  const { garageVehicles, initialized, isListEnd } = garageState;
  const isGarageLoading = garageState.loading || !initialized;

  const isOutdated = loadingExternal || (Boolean(searchFilter) && isGarageLoading);
  const vehicles = isOutdated
    ? []
    : garageVehicles.filter(
        vehicle => (vehicle.id !== null || !hideGuestVehicle) && (vehicleFilter?.(vehicle) ?? true),
      );

  // A page may hold nothing that the filter lets through, and be there before its loading was ever drawn.
  const wantedCount = useRef(1);
  const isLoading = isGarageLoading || loadingExternal;
  useOnChange(() => {
    if (!isLoading && !isListEnd && vehicles.length < wantedCount.current) fetchNextPage();
  }, [isLoading, garageVehicles, vehicles.length]);
  const showMore = () => {
    wantedCount.current = vehicles.length + 1;
    fetchNextPage();
  };

  return { vehicles, isLoading: isLoading || (!vehicles.length && !isListEnd), showMore };
}
