import { type PropsWithChildren, useContext, useEffect, useEffectEvent, useState } from 'react';
import { type AccountUser, AuthContext, IsLoading, useUserImpersonation, wait } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useUserContext } from '@/features/user/UserContext';
import { AccountDataContextProvider } from './AccountDataContext';
import { useAccountsContext } from './AccountsContext';
import { NO_VALUE, useAccountDataGlobal } from './useAccountDataGlobal';

/** Holds the app back while its user isn't on the account that is shown, and brings them back to their own. */
export function AccountDataProvider({ children }: PropsWithChildren) {
  const { authUser } = useContext(AuthContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { currentMobileUser, switchToDefaultZudContext } = useUserContext();
  const { accountContext } = useAccountsContext();
  const { selectedVehicle } = useGarageContext();
  const data = useAccountDataGlobal(accountContext, currentMobileUser, selectedVehicle?.id);
  const [failures, setFailures] = useState(0);
  const foundUser = data === NO_VALUE ? undefined : data.currentUser;

  const returnToDefaultAccount = useEffectEvent(() => {
    if (foundUser || impersonatingUserId) return;
    switchToDefaultZudContext(authUser?.getUsername()).catch(async () => {
      await wait(RETRY_MS);
      setFailures(count => count + 1);
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user has been taken off the account, or still isn't on one
  useEffect(() => returnToDefaultAccount(), [foundUser, failures]);

  const currentUser = foundUser ?? (impersonatingUserId ? NOT_ON_ACCOUNT : undefined);
  if (data === NO_VALUE || !currentUser) return <IsLoading />;
  return <AccountDataContextProvider value={{ ...data, currentUser }}>{children}</AccountDataContextProvider>;
}

const RETRY_MS = 5000;

const NOT_ON_ACCOUNT: AccountUser = {
  external_id__c: '-1',
  mobileUser: { id: -1, external_id__c: '-1', email__c: '' },
  mobileUserAccount: {},
};
