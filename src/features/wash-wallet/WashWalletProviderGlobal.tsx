import type { PropsWithChildren } from 'react';
import { useAppModeContext, useFetchDataByKey, useImpersonationModeContext, useRetryWhileMissing } from '@/core';
import { useWashWalletEndpoints } from './useWashWalletEndpoints';
import { WashWalletContextProvider } from './WashWalletContext';

/** At the lane only a customer who is known has stored washes. */
export function WashWalletProviderGlobal({ children }: PropsWithChildren) {
  const { appMode } = useAppModeContext();
  const { getBalanceByWashType } = useWashWalletEndpoints();
  const { impersonationMode } = useImpersonationModeContext();
  const hasWallet = appMode === 'Customer' || impersonationMode === 'User';
  const balance = useFetchDataByKey(hasWallet ? '' : null, getBalanceByWashType);
  // Whoever doesn't see the washes that they have pays for another one.
  useRetryWhileMissing(balance);
  const { data, loading, retry } = balance;
  const totalCount = data?.reduce((total, { count }) => total + count, 0) ?? 0;

  return (
    <WashWalletContextProvider
      value={{
        washWalletBalanceByWashType: data,
        washWalletBalanceLoading: loading,
        getWashWalletBalance: retry,
        hasWalletWashesAvailable: totalCount > 0,
        totalCount,
      }}
    >
      {children}
    </WashWalletContextProvider>
  );
}
