import { initializeContext } from '@/core';
import type { UnclaimedPurchase } from './UnclaimedPurchase';

/** Sees to it that whoever has paid gets what they have paid for. */
export interface UnclaimedPurchases {
  /** What is paid comes before anything new: gets it, and tells of it. It never fails. */
  claimEarlier: () => Promise<void>;
  /** Before a payment. The sale's screen sees to it until it is left. */
  begin: (purchase: UnclaimedPurchase) => Promise<void>;
  /** Once the buyer has it, or has paid nothing. */
  end: (invoiceId: string) => Promise<void>;
  /** The sale's screen goes. What is paid is got without it. */
  leave: (invoiceId: string) => void;
}

export const [UnclaimedPurchasesContext, useUnclaimedPurchases, UnclaimedPurchasesContextProvider] =
  initializeContext<UnclaimedPurchases>('Unclaimed Purchases');
