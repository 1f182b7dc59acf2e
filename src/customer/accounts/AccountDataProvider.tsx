import { type PropsWithChildren, useContext } from 'react';
import { type AccountUser, AuthContext, IsLoading, useUserImpersonation } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { NO_VALUE, useAccountDataGlobal } from '@/features/accounts/useAccountDataGlobal';
import { useAsyncWithRetry } from '@/features/accounts/useAsyncWithRetry';
import { useGarageContext } from '@/features/garage/GarageContext';
import { AccountDataContextProvider } from './AccountDataContext';
import { useAccountsContext } from './AccountsContext';

/** Holds the app back while its user isn't on the account that is shown, and brings them back to their own. */
export function AccountDataProvider({ children }: PropsWithChildren) {
  const { authUser } = useContext(AuthContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { currentMobileUser, switchToDefaultZudContext } = useUserContext();
  const { accountContext } = useAccountsContext();
  const { selectedVehicle } = useGarageContext();
  const data = useAccountDataGlobal(accountContext, currentMobileUser, selectedVehicle?.id);
  const foundUser = data === NO_VALUE ? undefined : data.currentUser;

  useAsyncWithRetry(async () => {
    if (!foundUser && !impersonatingUserId) await switchToDefaultZudContext(authUser?.getUsername());
  }, [foundUser]);

  const currentUser = foundUser ?? (impersonatingUserId ? NOT_ON_ACCOUNT : undefined);
  if (data === NO_VALUE || !currentUser) return <IsLoading />;
  return <AccountDataContextProvider value={{ ...data, currentUser }}>{children}</AccountDataContextProvider>;
}

const NOT_ON_ACCOUNT: AccountUser = {
  external_id__c: '-1',
  mobileUser: { id: -1, external_id__c: '-1', email__c: '' },
  mobileUserAccount: {},
};
