import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';

/** The vehicles that the server lets take a deal which moves their plan to another one. */
export function useEligibleVehiclesForDeal(dealId: string) {
  const { post } = useApi(EEndpointType.User, 'deals');
  const { data, loading, isError } = useFetchDataByKey(dealId, () =>
    post<{ eligibleVehicleIds: number[] }>('get-eligible-vehicles-for-deal', { dealId }),
  );
  return { eligibleVehicleIds: data?.eligibleVehicleIds, loading, error: isError };
}
