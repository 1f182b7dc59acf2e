import { useFetchDataByKey, useLoyaltyApi } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useOneAtATime } from '@/ui';
import type { LoyaltyRewardTier } from './LoyaltyRewardTier';

/** What the selected account can have for points at the closest site. */
export function useFetchLoyaltyRewardTiers() {
  const { post } = useLoyaltyApi();
  const { closestLocationByGeoLocation, loadingClosestLocationByGeoLocation } = useLocationContext();
  const closestLocationId = closestLocationByGeoLocation?.external_id__c;
  // Rewards that are shown before would be replaced at once.
  const isLocating = loadingClosestLocationByGeoLocation && !closestLocationId;
  const refresh = useOneAtATime();

  const { data, loading, isError, retry } = useFetchDataByKey(
    isLocating ? null : (closestLocationId ?? ''),
    async () => {
      const answer = await post<{ rewardTiers: LoyaltyRewardTier[] }>('get-reward-tiers', { closestLocationId });
      return answer.rewardTiers;
    },
  );

  return {
    rewardTiers: data ?? undefined,
    loadingRewardTiers: loading || isLocating,
    areRewardTiersMissing: isError && !data,
    refreshRewardTiers: async () => {
      if (!loading) await refresh.run(retry);
    },
  };
}
