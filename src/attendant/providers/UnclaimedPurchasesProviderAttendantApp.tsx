import type { PropsWithChildren } from 'react';
import { useGiveBackSecondWash } from '@/attendant/sessions/washes/useGiveBackSecondWash';
import { useOnChange } from '@/core';
import { UnclaimedPurchasesContextProvider } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { type HandOver, useClaimPurchases } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useHandOver } from '@/features/unclaimed-purchases/useHandOver';

/** What a customer has paid for at the lane is theirs, also when they have gone or the tablet was off. */
export function UnclaimedPurchasesProviderAttendantApp({ children }: PropsWithChildren) {
  const purchases = useClaimPurchases(useHandOverAtLane());
  useOnChange(purchases.claimEarlier, []);

  return <UnclaimedPurchasesContextProvider value={purchases}>{children}</UnclaimedPurchasesContextProvider>;
}

/** Meanwhile another tablet may have sold the car its wash. */
function useHandOverAtLane(): HandOver {
  const handOver = useHandOver();
  const giveBackSecondWash = useGiveBackSecondWash();

  return async (purchase, asBuyer, paid) => {
    const { goods } = purchase;
    if (goods.kind !== 'wash') return handOver(purchase, asBuyer, paid);
    const request = { ...goods.request, isCashPayment: !!paid.paid_out_of_band };
    const second = await giveBackSecondWash({ ...goods, request }, paid, asBuyer);
    const notice = second?.isGivenBack ? undefined : await handOver(purchase, asBuyer, paid);
    return second?.notice ?? notice;
  };
}
