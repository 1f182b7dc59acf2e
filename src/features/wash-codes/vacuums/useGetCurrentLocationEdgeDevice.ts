import { useLocationContext } from '@/features/locations/LocationContext';
import { useFetchDataDynamic } from '@/ui';

/** A box that switches the site's vacuums on, each at an output of its own. */
export interface EdgeDevice {
  key: string;
  serial_number: string;
  voltageOutputs: { key: string }[];
}

/** Those at the site where the app is, the oldest first. */
export function useGetCurrentLocationEdgeDevice() {
  const { currentLocation } = useLocationContext();
  const { data, loading, isError, retry } = useFetchDataDynamic<EdgeDevice>('edgeDevice', {
    condition: {
      operator: 'AND',
      conditions: [
        { left: { column: 'location_id' }, operator: 'EQ', right: currentLocation?.external_id__c ?? null },
        { left: { column: 'active' }, operator: 'EQ', right: true },
      ],
    },
    joins: [{ relation: 'voltageOutputs', type: 'INNER' }],
    orderBys: [{ column: 'created', direction: 'ASC' }],
  });
  return { edgeDevices: data, loading, isError, retry };
}
