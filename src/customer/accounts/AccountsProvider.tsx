import { type PropsWithChildren, useEffect, useRef } from 'react';
import { EEndpointType } from '@/common';
import { type AccountContextRecord, useAccountsApi, useApi, useLoadingContext, useOnChange, useOnReturn } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import type { AccountOverview } from '@/features/accounts/AccountOverview';
import { getAccountModificationDefaultResponse } from '@/features/accounts/getAccountModificationDefaultResponse';
import { sortAccounts } from '@/features/accounts/sortAccounts';
import { useAccountNameReplacement } from '@/features/accounts/useAccountNameReplacement';
import { useAccountOverviews } from '@/features/accounts/useAccountOverviews';
import { AccountsContextProvider, type AccountsContextValue } from './AccountsContext';
import { useShownAccount } from './useShownAccount';

/** Stands below the session gate, so that there always is a user with an account. */
export function AccountsProvider({ children }: PropsWithChildren) {
  const { post } = useApi(EEndpointType.User, 'account');
  const accountsApi = useAccountsApi();
  const { zudUserContext, currentMobileUser } = useUserContext();
  const { setDisablePointerEvents } = useLoadingContext();
  const { accountReplacementSingular } = useAccountNameReplacement();
  const { changeAccounts, ...overviews } = useAccountOverviews(currentMobileUser.external_id__c);
  const { publish, changes, ...shown } = useShownAccount();
  const { accounts } = overviews;
  const { selectedAccountId, loadingContext, selectAccount, modifyAccount } = shown;

  useEffect(() => {
    setDisablePointerEvents(loadingContext);
    return () => setDisablePointerEvents(false);
  }, [loadingContext, setDisablePointerEvents]);

  // Somebody may have shared an account with the user since, or taken them off one. The list is asked for after the user's
  // record: who was taken off the account that is shown is on their default one by then.
  const isBack = useRef(false);
  useOnReturn(() => {
    isBack.current = true;
  });
  useOnChange(() => {
    if (!isBack.current) return;
    isBack.current = false;
    overviews.getAndSetUserAccounts().catch(() => {
      // Reported, and the list stays.
    });
  }, [zudUserContext]);

  // An account that is no longer listed is left.
  useOnChange(() => {
    const isListed = accounts?.some(({ external_id__c }) => external_id__c === selectedAccountId);
    if (accounts?.[0] && !isListed) selectAccount(accounts[0].external_id__c);
  }, [accounts]);

  const createAccount = async (accountName: string) => {
    const isSameUser = changes.join();
    const created = await post<AccountContextRecord>('add-account', { accountName });
    if (!isSameUser()) return;
    publish(created);
    changeAccounts(list => sortAccounts([...list, toOverview(created)], name => name));
    await selectAccount(created.account.external_id__c);
  };

  const updateAccount: AccountsContextValue['updateAccount'] = async modification => {
    const isSameUser = changes.join();
    const body = { accountId: selectedAccountId, modification };
    await modifyAccount(() => accountsApi.post('update-account', body), getAccountModificationDefaultResponse);
    if (!isSameUser()) return;
    const name = modification.name ?? `My ${accountReplacementSingular}`;
    changeAccounts(list =>
      list.map(account => (account.external_id__c === selectedAccountId ? { ...account, name } : account)),
    );
  };

  return (
    <AccountsContextProvider
      value={{
        ...overviews,
        ...shown,
        primaryAccounts: accounts?.filter(({ isPrimary }) => isPrimary),
        createAccount,
        updateAccount,
      }}
    >
      {children}
    </AccountsContextProvider>
  );
}

function toOverview({ account, userPrimary }: AccountContextRecord): AccountOverview {
  return {
    external_id__c: account.external_id__c,
    name: account.name,
    isPrimary: true,
    primaryAccountHolderName: userPrimary.mobileUser.name ?? '',
    isMemberAccount: false,
    canDeleteAccount: true,
    accountApproach: account.account_approach__c,
  };
}
