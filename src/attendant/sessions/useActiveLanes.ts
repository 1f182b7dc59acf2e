import type { ELaneTypeId } from '@/common';
import { getLaneName } from '@/features/locations/getLaneName';
import { useLocationContext } from '@/features/locations/LocationContext';

/** The lanes of the current site to choose from, those of certain types where some are named. */
export function useActiveLanes(types?: readonly ELaneTypeId[]) {
  const { currentLocation } = useLocationContext();

  return (currentLocation?.lanes ?? [])
    .filter(({ active, lane_type_id }) => active && (!types || types.includes(lane_type_id)))
    .sort((one, other) => one.ordinal - other.ordinal)
    .map(lane => ({ label: getLaneName(lane), value: String(lane.id) }));
}
