import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';

export interface EligibleProducts {
  /** Of plans and of their prices. None stands for all. */
  eligibleProductIds: number[];
  eligiblePriceIds: number[];
  noRestrictions: boolean;
}

/** The plans that a deal moves members to. What can't be loaded restricts nobody: the server has the last word. */
export function useGetEligibleProductsForDeal(dealId: string | undefined) {
  const { post } = useApi(EEndpointType.User, 'deals');
  return useFetchDataByKey(dealId, () =>
    post<EligibleProducts>('get-products-for-deal', { dealId }).catch(() => UNRESTRICTED),
  ).data;
}

const UNRESTRICTED: EligibleProducts = { eligibleProductIds: [], eligiblePriceIds: [], noRestrictions: true };
