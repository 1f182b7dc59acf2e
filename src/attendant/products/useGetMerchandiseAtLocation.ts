import { EEndpointType, EPicklistId } from '@/common';
import { useApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useFetchPicklistValues } from '@/ui';
import type { Merchandise } from './Merchandise';

/** The products of the site, and the categories in which they are shown. */
export function useGetMerchandiseAtLocation() {
  const { post } = useApi(EEndpointType.User, 'merchandise');
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const loader = useFetchDataByKey(locationId, () => post<Merchandise[]>('get-merchandise', { locationId }), {
    followsAccount: false,
  });
  useRetryWhileMissing(loader);
  const { data, loading, isError, retry } = loader;
  const categories = useFetchPicklistValues(EPicklistId.ProductCategories);

  return {
    merchandise: data ?? (locationId ? undefined : NO_PRODUCTS),
    merchandiseCategories: (categories.data ?? []).toSorted((one, other) => (one.ordinal ?? 0) - (other.ordinal ?? 0)),
    loading: loading || categories.loading,
    isError,
    retry: () => retry(),
  };
}

const NO_PRODUCTS: Merchandise[] = [];
