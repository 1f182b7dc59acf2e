import { useContext, useState } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, ErrorUtility, useLatestRequest } from '@/core';
import type { AccountOverview } from './AccountOverview';
import { sortAccounts } from './sortAccounts';
import { useAsyncWithRetry } from './useAsyncWithRetry';

/** The list of the user's accounts. */
export function useAccountOverviews(userId: string) {
  const { get } = useContext(ApiContext);
  const requests = useLatestRequest(userId);
  const [loaded, setLoaded] = useState<{ userId: string; accounts: AccountOverview[] }>();
  const [loadingNewAccounts, setLoadingNewAccounts] = useState(false);
  const accounts = loaded?.userId === userId ? loaded.accounts : undefined;

  const getAndSetUserAccounts = async () => {
    const isLatest = requests.begin();
    setLoadingNewAccounts(true);
    const answer = get<AccountOverview[]>(EEndpointType.User, 'account-billing/user-accounts-overview');
    const overviews = await ErrorUtility.watchError(answer).finally(() => {
      if (isLatest()) setLoadingNewAccounts(false);
    });
    const sorted = sortAccounts(overviews);
    if (isLatest()) setLoaded({ userId, accounts: sorted });
    return sorted;
  };

  useAsyncWithRetry(async () => {
    if (!accounts) await getAndSetUserAccounts();
  }, [userId]);

  /** A list that was asked for before the change doesn't know of it, and is dropped. */
  const changeAccounts = (change: (accounts: AccountOverview[]) => AccountOverview[]) => {
    if (!accounts) {
      getAndSetUserAccounts().catch(() => {
        // Reported. The next list will know of the change.
      });
      return;
    }
    requests.outdate();
    setLoadingNewAccounts(false);
    setLoaded(present => present && { ...present, accounts: change(present.accounts) });
  };

  return { accounts, loadingNewAccounts, getAndSetUserAccounts, changeAccounts };
}
