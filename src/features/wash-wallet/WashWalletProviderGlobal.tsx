import type { PropsWithChildren } from 'react';
import { useAppModeContext, useFetchData } from '@/core';
import { useWashWalletEndpoints } from './useWashWalletEndpoints';
import { WashWalletContextProvider } from './WashWalletContext';

/** At the lane it waits until it is known whom the attendant serves. */
export function WashWalletProviderGlobal({ children }: PropsWithChildren) {
  const { appMode } = useAppModeContext();
  const { getBalanceByWashType } = useWashWalletEndpoints();
  const { data, loading, retry } = useFetchData(getBalanceByWashType, {
    handleInitialDataLoad: appMode === 'Customer',
  });
  const totalCount = data?.reduce((total, { count }) => total + count, 0) ?? 0;

  return (
    <WashWalletContextProvider
      value={{
        washWalletBalanceByWashType: data,
        washWalletBalanceLoading: loading,
        getWashWalletBalance: () => retry(),
        hasWalletWashesAvailable: totalCount > 0,
        totalCount,
      }}
    >
      {children}
    </WashWalletContextProvider>
  );
}
