import type { PropsWithChildren } from 'react';
import { useUserContext } from '@/customer/user/UserContext';
import { useGetWalletContext } from '@/features/wallet/useGetWalletContext';
import { WalletContextProvider } from '@/features/wallet/WalletContext';

export function WalletProviderCustomerApp({ children }: PropsWithChildren) {
  const { currentMobileUser, refreshZudContext } = useUserContext();
  const value = useGetWalletContext(currentMobileUser, refreshZudContext);

  return <WalletContextProvider value={value}>{children}</WalletContextProvider>;
}
