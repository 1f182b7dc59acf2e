import { DynamicSql, type ELaneTypeId } from '@/common';
import { useDynamicApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';
import { getLaneName } from '@/features/locations/getLaneName';
import { useLocationContext } from '@/features/locations/LocationContext';

export interface LaneRecord {
  id: string;
  display_name: string;
  name?: string | null;
  lane_type_id: ELaneTypeId;
  ordinal: number;
  location_id: string;
  active: boolean;
  /** Missing for a lane without a gate. */
  gate_id?: string | null;
}

/** The lanes of the current site, asked from the server each time: boards and gates have to have them all. */
export function useGetActiveLanesAtLocation() {
  const { dynamic } = useDynamicApi();
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const getLanes = async (id: string) => {
    const lanes = await dynamic<LaneRecord>(queryLanes(id));
    return lanes.map(lane => ({ ...lane, display_name: getLaneName(lane) }));
  };
  const loader = useFetchDataByKey(locationId, getLanes, { followsAccount: false });
  // Without its lanes a board doesn't show who stands at the gates.
  useRetryWhileMissing(loader);

  return { lanes: loader.data ?? undefined, loading: loader.loading };
}

function queryLanes(locationId: string) {
  return new DynamicSql('lanes', lanes =>
    lanes.addCondition(lanes.eq('location_id', locationId)).addCondition(lanes.eq('active', true)).orderBy('ordinal'),
  );
}
