import { useFetchDataByKey, useLoyaltyApi } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { useOneAtATime } from '@/ui';
import { type LoyaltySummary, NO_POINTS } from './LoyaltySummary';

/** The user's points. They are the same on all their accounts. */
export function useFetchUserLoyalty() {
  const { post } = useLoyaltyApi();
  const userId = useUserContext().currentMobileUser.external_id__c;
  const refresh = useOneAtATime();

  const { data, loading, isError, retry, reload } = useFetchDataByKey(
    userId,
    // The whole history.
    async () => {
      const summary = await post<LoyaltySummary>('user-loyalty-info', { limit: null });
      return { ...summary, transactionHistory: summary.transactionHistory ?? [] };
    },
    { followsAccount: false },
  );

  return {
    loyaltyBalance: data?.pointsAvailable || 0,
    loyaltySummary: data ?? NO_POINTS,
    loadingLoyaltySummary: loading,
    isLoyaltySummaryMissing: isError && !data,
    refreshLoyaltySummary: async () => {
      if (!loading) await refresh.run(retry);
    },
    reloadLoyaltySummary: reload,
  };
}
