import type { PropsWithChildren } from 'react';
import { useAccountsContext } from '@/features/accounts/AccountsContext';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';
import { useUserContext } from '@/features/user/UserContext';

export function GarageProviderCustomerApp({ children }: PropsWithChildren) {
  const { zudUserContext } = useUserContext();
  const { selectedAccountId, selectAccount } = useAccountsContext();
  const value = useGarageContextProvider({
    currentZudUserContext: zudUserContext,
    requestedAccountId: selectedAccountId,
    selectAccount,
  });

  return <GarageContextProvider value={value}>{children}</GarageContextProvider>;
}
