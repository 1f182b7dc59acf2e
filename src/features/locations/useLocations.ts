import { EEndpointType } from '@/common';
import { useApi, useFetchData, useRetryWhileMissing } from '@/core';
import type { Site } from './Site';

/** The sites of the operator. */
export function useLocations() {
  const { post } = useApi(EEndpointType.Anonymous, 'dunbrisk-locations');
  const loader = useFetchData(() => post<Site[]>('get-dunbrisk-locations-for-mobile'), { followsAccount: false });
  useRetryWhileMissing(loader);

  return {
    locations: loader.data ?? NO_SITES,
    isLoadingLocations: loader.loading,
    /** No list has come yet, and nobody should wait for it. An empty one is an answer. */
    isRetryingLocations: loader.data === null && !loader.loading,
    refreshLocations: loader.retry,
  };
}

const NO_SITES: Site[] = [];
