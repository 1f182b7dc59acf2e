import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';
import type { AccountOverview } from './AccountOverview';
import { sortAccounts } from './sortAccounts';

/** The list of the user's accounts. It's the same on each of them. Without a user there is none. */
export function useAccountOverviews(userId: string | undefined) {
  const { get } = useApi(EEndpointType.User, 'account-billing');
  const getOverviews = async () => sortAccounts(await get<AccountOverview[]>('user-accounts-overview'));
  const loader = useFetchDataByKey(userId, getOverviews, { followsAccount: false });
  useRetryWhileMissing(loader);

  return {
    accounts: loader.data ?? undefined,
    loadingNewAccounts: loader.loading,
    isError: loader.isError,
    getAndSetUserAccounts: loader.reload,
    changeAccounts(change: (accounts: AccountOverview[]) => AccountOverview[]) {
      loader.setData(accounts => accounts && change(accounts));
      // The next list will know of the change.
      if (!loader.data) loader.retry();
    },
  };
}
