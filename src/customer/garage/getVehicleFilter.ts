import { EFilterMode } from '@/features/garage/EFilterMode';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

/** Nothing where all vehicles are shown. The guest vehicle has no subscription. */
export function getVehicleFilter(filterMode: EFilterMode = EFilterMode.NoFilter) {
  return FILTERS[filterMode];
}

const hasSubscription = ({ accountVehicle }: GarageVehicle) => Boolean(accountVehicle.subscription);

const FILTERS: Record<EFilterMode, ((vehicle: GarageVehicle) => boolean) | undefined> = {
  [EFilterMode.NoFilter]: undefined,
  [EFilterMode.Subscription]: hasSubscription,
  [EFilterMode.NoSubscriptionIncludeGuest]: vehicle => !hasSubscription(vehicle),
  [EFilterMode.NoSubscriptionExcludeGuest]: vehicle => !hasSubscription(vehicle) && vehicle.id !== null,
};
