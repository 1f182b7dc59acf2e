import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CashDrawerRecord } from './CashDrawerRecord';

export type OpenCashDrawer = Pick<CashDrawerRecord, 'id' | 'name' | 'display_name'>;

/** The drawers at the site that can take cash now. */
export function useGetOpenCashDrawersAtLocation() {
  const { post } = useApi(EEndpointType.Attendant, 'cash-drawer');
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const loader = useFetchDataByKey(
    locationId,
    async id => (await post<OpenCashDrawer[] | undefined>('get-open-cash-drawers', { location_id: id })) ?? [],
    { followsAccount: false },
  );
  useRetryWhileMissing(loader);
  return { ...loader, data: loader.data ?? (locationId ? null : []) };
}
