import type { PropsWithChildren } from 'react';
import { usePaidTwice } from '@/attendant/sessions/washes/PaidTwiceContext';
import { useOnChange } from '@/core';
import { UnclaimedPurchasesContextProvider } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useClaimPurchases } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useHandOver } from '@/features/unclaimed-purchases/useHandOver';

/** What a customer has paid for at the lane is theirs, also when they have gone or the tablet was off. */
export function UnclaimedPurchasesProviderAttendantApp({ children }: PropsWithChildren) {
  const { watch } = usePaidTwice();
  const handOver = useHandOver();
  const purchases = useClaimPurchases((purchase, asBuyer) => {
    if (purchase.goods.kind === 'wash') watch(purchase.goods);
    return handOver(purchase, asBuyer);
  });
  useOnChange(purchases.claimEarlier, []);

  return <UnclaimedPurchasesContextProvider value={purchases}>{children}</UnclaimedPurchasesContextProvider>;
}
