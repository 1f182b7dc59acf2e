import { initializeContext } from '@/core';
import type { WashBalance } from './useWashWalletEndpoints';

/** The washes that the customer has yet to redeem. */
export interface WashWallet {
  /** Nothing until it is loaded. */
  washWalletBalanceByWashType: WashBalance[] | null;
  washWalletBalanceLoading: boolean;
  /**
   * Loads it again: after a purchase, and after a wash. Tells whether no later load took the place of this one. With
   * `setLoading` off nobody waits for it.
   */
  getWashWalletBalance: (options?: { setLoading: boolean }) => Promise<boolean>;
  hasWalletWashesAvailable: boolean;
  totalCount: number;
}

export const [WashWalletContext, useWashWalletContext, WashWalletContextProvider] =
  initializeContext<WashWallet>('Wash Wallet');
