import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, ErrorUtility, useLatestRequest } from '@/core';
import type { AccountOverview } from './AccountOverview';
import { sortAccounts } from './sortAccounts';

/** The list of the user's accounts. */
export function useAccountOverviews(userId: string) {
  const { get } = useContext(ApiContext);
  const requests = useLatestRequest(userId);
  const [accounts, setAccounts] = useState<AccountOverview[]>();
  const [loadingNewAccounts, setLoadingNewAccounts] = useState(false);

  const getAndSetUserAccounts = async () => {
    const isLatest = requests.begin();
    setLoadingNewAccounts(true);
    const answer = get<AccountOverview[]>(EEndpointType.User, 'account-billing/user-accounts-overview');
    const loaded = await ErrorUtility.watchError(answer).finally(() => {
      if (isLatest()) setLoadingNewAccounts(false);
    });
    const sorted = sortAccounts(loaded);
    if (isLatest()) setAccounts(sorted);
    return sorted;
  };

  const reload = () => {
    getAndSetUserAccounts().catch(() => {
      // Reported, and the present list stays.
    });
  };
  const loadForUser = useEffectEvent(reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each user has accounts of their own
  useEffect(() => loadForUser(), [userId]);

  /** A list that was asked for before the change doesn't know of it, and is dropped. */
  const changeAccounts = (change: (accounts: AccountOverview[]) => AccountOverview[]) => {
    if (!accounts) {
      reload();
      return;
    }
    requests.outdate();
    setLoadingNewAccounts(false);
    setAccounts(list => list && change(list));
  };

  return { accounts, loadingNewAccounts, getAndSetUserAccounts, changeAccounts };
}
