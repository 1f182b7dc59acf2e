import { EFilterMode } from '@/features/garage/EFilterMode';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';

/** Nothing where all vehicles are shown. The guest vehicle has no subscription. */
export function getVehicleFilter(filterMode: EFilterMode = EFilterMode.NoFilter) {
  return FILTERS[filterMode];
}

const isWithoutPlan = ({ accountVehicle }: GarageVehicle) => hasNoPlan(accountVehicle);

const FILTERS: Record<EFilterMode, ((vehicle: GarageVehicle) => boolean) | undefined> = {
  [EFilterMode.NoFilter]: undefined,
  [EFilterMode.Subscription]: vehicle => !isWithoutPlan(vehicle),
  [EFilterMode.NoSubscriptionIncludeGuest]: isWithoutPlan,
  [EFilterMode.NoSubscriptionExcludeGuest]: vehicle => isWithoutPlan(vehicle) && vehicle.id !== null,
};
