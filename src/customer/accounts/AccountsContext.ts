import { type AccountContextRecord, initializeContext } from '@/core';
import type { AccountOverview } from '@/features/accounts/AccountOverview';

/** The accounts of the customer app's user, and the one that is shown and acted on. */
export interface AccountsContextValue {
  /** Missing until they were first loaded. */
  accounts?: AccountOverview[];
  /** The accounts that the user holds. */
  primaryAccounts?: AccountOverview[];
  loadingNewAccounts: boolean;
  getAndSetUserAccounts: () => Promise<AccountOverview[]>;

  accountContext: AccountContextRecord;
  selectedAccountId: string;
  /** While it is set, the app can't be touched. */
  loadingContext: boolean;
  /**
   * Tells whether the account is shown. One that can't be loaded is an error on the screen, and the present one stays.
   */
  selectAccount: (accountId: string) => Promise<boolean>;
  /** The new account is selected. */
  createAccount: (name: string) => Promise<void>;
  /** Renames the account that is shown. */
  updateAccount: (modification: { name?: string }) => Promise<void>;
  modifyAccount: ModifyAccount;
  /** Lays what is known already over the account that is shown. */
  mergeContext: (members: Partial<AccountContextRecord>) => void;
  refreshContext: (isBlocking?: boolean, accountIdHeader?: string) => Promise<void>;
}

/** Runs a server call that changes an account, and shows the account as the server answers it. */
export type ModifyAccount = <Response = undefined>(
  operation: () => Promise<AccountContextRecord | undefined>,
  buildResponse?: (changed?: AccountContextRecord) => Response,
) => Promise<{ accountContext?: AccountContextRecord; responseData?: Response }>;

export const [AccountsContext, useAccountsContext, AccountsContextProvider] =
  initializeContext<AccountsContextValue>('Accounts Context');
