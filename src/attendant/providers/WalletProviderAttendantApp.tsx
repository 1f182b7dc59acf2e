import type { PropsWithChildren } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetWalletContext } from '@/features/wallet/useGetWalletContext';
import { WalletContextProvider } from '@/features/wallet/WalletContext';

/** The wallet of the customer at the lane. The guest is nobody, and has none. */
export function WalletProviderAttendantApp({ children }: PropsWithChildren) {
  const { impersonatedUserZudContext, isGuest, refreshUserAccountContext } = useUserContextAttendantApp();
  const value = useGetWalletContext(
    isGuest ? undefined : impersonatedUserZudContext?.mobileUser,
    refreshUserAccountContext,
  );

  return <WalletContextProvider value={value}>{children}</WalletContextProvider>;
}
