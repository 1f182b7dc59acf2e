import type { PropsWithChildren } from 'react';
import { useOnChange } from '@/core';
import { UnclaimedPurchasesContextProvider } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useClaimPurchases } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useHandOver } from '@/features/unclaimed-purchases/useHandOver';

/** What a customer has paid for at the lane is theirs, also when they have gone or the tablet was off. */
export function UnclaimedPurchasesProviderAttendantApp({ children }: PropsWithChildren) {
  const purchases = useClaimPurchases(useHandOver());
  useOnChange(purchases.claimEarlier, []);

  return <UnclaimedPurchasesContextProvider value={purchases}>{children}</UnclaimedPurchasesContextProvider>;
}
