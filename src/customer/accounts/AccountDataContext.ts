import { type AccountUser, initializeContext } from '@/core';
import type { AccountData } from '@/features/accounts/getAccountData';

/** Staff who act for a customer stand as a user of the account too. */
export type AccountDataContextValue = AccountData & { currentUser: AccountUser };

export const [AccountDataContext, useAccountData, AccountDataContextProvider] =
  initializeContext<AccountDataContextValue>('Account Data');
