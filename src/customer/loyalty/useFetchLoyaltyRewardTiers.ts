import { useFetchDataByKey, useLoyaltyApi } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { LoyaltyRewardTier } from '@/features/loyalty/LoyaltyRewardTier';
import { useOneAtATime } from '@/ui';

/** What the selected account can have for points at the closest site. */
export function useFetchLoyaltyRewardTiers() {
  const { post } = useLoyaltyApi();
  const closestLocationId = useLocationContext().closestLocationByGeoLocation?.external_id__c;
  const refresh = useOneAtATime();

  const { data, loading, isError, retry } = useFetchDataByKey(closestLocationId ?? '', async () => {
    const answer = await post<{ rewardTiers: LoyaltyRewardTier[] }>('get-reward-tiers', { closestLocationId });
    return answer.rewardTiers;
  });

  return {
    rewardTiers: data ?? undefined,
    loadingRewardTiers: loading,
    areRewardTiersMissing: isError && !data,
    refreshRewardTiers: async () => {
      if (!loading) await refresh.run(retry);
    },
  };
}
