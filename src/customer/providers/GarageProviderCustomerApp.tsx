import type { PropsWithChildren } from 'react';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';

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
