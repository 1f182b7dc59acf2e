import { useState } from 'react';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

/** A box that switches the site's vacuums on, each at an output of its own. */
export interface EdgeDevice {
  key: string;
  serial_number: string;
  voltageOutputs: { key: string }[];
}

/** The vacuums at the site where the app is, the oldest first. */
export function useGetCurrentLocationEdgeDevice() {
  const { currentLocation } = useLocationContext();
  const { dynamic } = useDynamicApi();

  // A phone may lose its position between the vacuums. Then the site where it was last counts.
  const [siteId, setSiteId] = useState<string>();
  if (!siteId && currentLocation) setSiteId(currentLocation.external_id__c);

  const loadDevices = (right: string) =>
    dynamic<EdgeDevice>('edgeDevice', {
      condition: {
        operator: 'AND',
        conditions: [
          { left: { column: 'location_id' }, operator: 'EQ', right },
          { left: { column: 'active' }, operator: 'EQ', right: true },
        ],
      },
      joins: [{ relation: 'voltageOutputs', type: 'INNER' }],
      orderBys: [{ column: 'created', direction: 'ASC' }],
    });
  const { data, loading, isError, retry } = useFetchDataByKey(siteId, loadDevices, { followsAccount: false });
  return { edgeDevices: data, loading, isError, retry };
}
