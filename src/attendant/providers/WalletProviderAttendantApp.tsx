import type { PropsWithChildren } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetWalletContext } from '@/features/wallet/useGetWalletContext';
import { WalletContextProvider } from '@/features/wallet/WalletContext';

export function WalletProviderAttendantApp({ children }: PropsWithChildren) {
  const { impersonatedUserZudContext, refreshUserAccountContext } = useUserContextAttendantApp();
  const value = useGetWalletContext(impersonatedUserZudContext?.mobileUser, refreshUserAccountContext);

  return <WalletContextProvider value={value}>{children}</WalletContextProvider>;
}
