import { EEndpointType } from '@/common';
import { askAfterFailure, useApi } from '@/core';
import { useDeals } from '@/customer/deals/DealsContext';
import { isRedeemed } from '@/customer/deals/redemptions';
import type { Deal } from '@/features/deals/Deal';

/** Tells the server that the customer has redeemed the deal. */
export function useRedeemDeal() {
  const { post } = useApi(EEndpointType.User, 'deals');
  const { refreshDeals } = useDeals();

  const redeem = ({ id }: Deal) =>
    post('redeem-deal', { dealId: id }).catch(async (error: unknown) => {
      // The answer may be lost or late, but not the deal: the server may refuse to redeem it a second time.
      const find = async () => (await refreshDeals()).some(deal => deal.id === id && isRedeemed(deal));
      if (!(await askAfterFailure(error, find))) throw error;
    });
  const redeemIfNew = async (deal: Deal) => {
    if (!isRedeemed(deal)) await redeem(deal);
  };

  return {
    redeem,
    /** For deals that the customer can use again and again once they have redeemed them. */
    redeemIfNew,
    /** What the customer is led to doesn't depend on it. */
    redeemInBackground(deal: Deal) {
      redeemIfNew(deal).catch(() => {
        // Reported.
      });
    },
  };
}
