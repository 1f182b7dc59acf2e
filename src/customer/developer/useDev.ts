import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import { useGames } from '@/customer/games/GamesContext';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { useAction } from '@/ui';

/** What staff can undo of their own account, to try things once more. */
export function useDev() {
  const { post } = useApi(EEndpointType.Admin, 'dev');
  const { fetchUserActivity } = useUserActivity();
  const { fetchSpinnerGames } = useGames();
  const { getWashWalletBalance } = useWashWalletContext();

  const usageHistory = useAction(async (fromDate?: string) => {
    await post('clear-usage-history', { fromDate });
    await fetchUserActivity();
    await getWashWalletBalance();
  }, FAILURE);
  const seenPopups = useAction(() => post('delete-user-pop-up'), FAILURE);
  const spinnerHistory = useAction(async () => {
    await post('delete-user-spinner-history');
    await fetchSpinnerGames();
  }, FAILURE);
  const redeemed = useAction(() => post('clear-redeemed-deals'), FAILURE);

  return {
    isClearingUsageHistory: usageHistory.isBusy,
    isClearingSeenPopups: seenPopups.isBusy,
    isClearingSpinnerHistory: spinnerHistory.isBusy,
    isClearingRedeemed: redeemed.isBusy,
    clearAllUsageHistory: () => usageHistory.run(),
    clearTodayUsageHistory: () => usageHistory.run(getMidnight().toISOString()),
    clearSeenPopups: () => seenPopups.run(),
    clearAllSpinnerHistory: () => spinnerHistory.run(),
    clearRedeemedDeals: () => redeemed.run(),
  };
}

const FAILURE = 'This could not be cleared.';

/** At which the present day began here. */
function getMidnight() {
  const date = new Date();
  date.setHours(0, 0, 0, 0);
  return date;
}
