import { use } from 'react';
import { EResponseType } from '@/common';
import { ApiContext, ApiUtility } from '@/core';
import { useRetailWashCheckoutNavWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutNavWashWizard';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import {
  type OwnWashGoods,
  type UnclaimedPurchase,
  unclaimedPurchases,
} from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useLocationContext } from '@/features/locations/LocationContext';
import { isOpenAt } from '@/features/site-hours/isOpenAt';
import { useSiteHoursApi } from '@/features/site-hours/useSiteHoursApi';
import { raiseUnlessFinal } from '@/features/unclaimed-purchases/raiseUnlessFinal';
import { WashGoneError } from '@/features/unclaimed-purchases/WashGoneError';
import { getCodeScreenParams } from '@/features/wash-checkout/getCodeScreenParams';
import { useCheckoutApi } from '@/features/wash-checkout/useCheckoutApi';

/** A wash whose payment was begun on this device, and whose code the customer hasn't got. */
export type UnclaimedWash = UnclaimedPurchase & { goods: OwnWashGoods };

/** What the customer has paid for before and never got: the connection was lost, or the app was closed. */
export function useUnclaimedWashes() {
  const { userKey, accountIdHeader } = use(ApiContext);
  const { currentLocation } = useLocationContext();
  const { getSiteHours } = useSiteHoursApi();
  const { validateAndRedeem } = useCheckoutApi();
  const { codeNav } = useRetailWashCheckoutNavWashWizard();
  const inNameOf = useInNameOf();

  /** Away from its site a wash's code is of no use, nor is one that comes when the site has closed. */
  const canBeHad = async ({ goods }: UnclaimedWash) => {
    // A wash that was bought from afar goes to the wash wallet first.
    if (goods.request.isRemoteWash) return false;
    const siteId = currentLocation?.external_id__c;
    if (!siteId || siteId !== goods.request.locationExtId) return false;
    if (!currentLocation.prevent_wash_redemption_when_closed) return true;
    return getSiteHours(siteId).then(
      hours => !hours || isOpenAt(new Date(), hours),
      // Reported by the request.
      () => false,
    );
  };

  return {
    /** For whom a wash is bought now: the user with the account that they have selected. */
    owner: [userKey, accountIdHeader].join(),
    async listWashes() {
      const isOwn = (purchase: UnclaimedPurchase): purchase is UnclaimedWash =>
        purchase.goods.kind === 'ownWash' && purchase.buyer.userId === userKey;
      return (await unclaimedPurchases.list()).filter(isOwn);
    },
    /** Whether it was bought for a car of the account that is selected. */
    isOfAccount: ({ buyer }: UnclaimedWash) => buyer.accountId === accountIdHeader,
    canBeHad,
    /**
     * Shows its code, and tells whether there is one. Who isn't waiting for it any more gets it the next time. One that the
     * server has given up is let go, with a `WashGoneError`.
     */
    async showCode({ invoiceId, buyer, goods }: UnclaimedWash, isWaiting: () => boolean) {
      const answer = await validateAndRedeem(goods.request, { ...inNameOf(buyer), handleError: raiseUnlessFinal });
      if (ApiUtility.isError(answer) || GONE.includes(answer.type)) {
        await unclaimedPurchases.forget(invoiceId);
        throw new WashGoneError(goods.name);
      }
      if (answer.type !== EResponseType.Code || !isWaiting()) return false;
      await unclaimedPurchases.forget(invoiceId);
      codeNav(getCodeScreenParams(answer, NOTHING_CHOSEN));
      return true;
    },
  };
}

const GONE = [EResponseType.MemberWashAlreadyUsedResponse, EResponseType.CodeExpired];

/** What is chosen by now is another wash. */
const NOTHING_CHOSEN = { washSelections: {}, interiorWashSelections: {}, detailWashSelections: {} };
