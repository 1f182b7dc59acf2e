import { initializeContext } from '@/core';
import type { useGetWalletContext } from './useGetWalletContext';

export const [WalletContext, useWalletContext, WalletContextProvider] =
  initializeContext<ReturnType<typeof useGetWalletContext>>('Wallet Context');
