import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ERetentionOfferTypeId, EUserCommentSource } from '@/common';
import { sendOnce, useBrandingContext, useErrorHandler, useModal, useNeedsAssistanceContext } from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { findSubscription } from '@/features/memberships/heldPlan';
import { useAccountChangeApi } from '@/features/memberships/useAccountChangeApi';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useAction, useOneAtATime } from '@/ui';
import { describeRetentionOffer } from './describeRetentionOffer';
import { getRetentionComment } from './getRetentionComment';
import { type RetentionOffer, useRetentionOffer } from './RetentionOfferContext';
import { useApplyPromoCodeToSubscription } from './useApplyPromoCodeToSubscription';

export interface RetentionOfferScreenProps {
  /** The external id of the account. */
  accountId: string;
  subscriptionId: string;
  /** What the member pays now. */
  memberPriceId: number | null | undefined;
  /** Of what their membership has off already. */
  discountId: string | undefined;
  /** These three open on top of this screen, which holds the offer until it is answered. */
  applyDowngrade: () => unknown;
  applyPause: () => unknown;
  onContinuePromotionCode: (offerId: number) => unknown;
  /** At the end of the paid period. */
  cancelPlan: (comment: string | undefined, cancellationReasonId: number) => Promise<unknown>;
  onContinueRetentionOfferDeclined: () => unknown;
  onCancelRetentionOffer: () => unknown;
  refreshAccount: () => Promise<unknown>;
  /** Tells whether this screen shall open a support menu of its own. */
  onShowSupportMenu: () => { showRetentionOfferScreenSupportMenu: boolean };
  /** How staff know the plan: by the vehicle's plate, or the account's name. */
  userCommentPlanIdentifier: string | null | undefined;
}

/** What follows each answer to an offer. */
export function useRetentionOfferAnswers(
  offer: RetentionOffer,
  host: RetentionOfferScreenProps,
  openSupportMenu: () => void,
) {
  const { accountId, subscriptionId } = host;
  const { info } = useBrandingContext();
  const { showError } = useModal();
  const handleError = useErrorHandler();
  const { setCancellationSupportData } = useNeedsAssistanceContext();
  const { logRetentionOfferResponse, logSubscriptionCancellationAttempt } = useAccountManagerSubscriptionEndpoints();
  const { applyPromoCodeToSubscription } = useApplyPromoCodeToSubscription();
  const { getAccount } = useAccountChangeApi();
  const { cancelComments, cancellationReasonId, maybeRespondRetentionOffer, clearState } = useRetentionOffer();
  const comment = useComment(offer, host);

  const continuation = useOneAtATime();
  // The popup that follows an answer keeps its text while it closes.
  const [accepted, setAccepted] = useState(false);
  const [responded, setResponded] = useState(false);
  const isAnswered = useRef(false);
  const isCodeApplied = useRef(false);
  // The membership may be loaded anew between two attempts.
  const [discountIdBefore] = useState(host.discountId);

  const log = (source: EUserCommentSource) => goOn(() => logRetentionOfferResponse(accountId, { source, comment }));

  const begin = useEffectEvent(() => void log(EUserCommentSource.RetentionOfferProvided));
  const leave = useEffectEvent(() => {
    if (!isAnswered.current) log(EUserCommentSource.RetentionOfferCancelled);
    clearState();
  });
  useEffect(() => {
    begin();
    return () => leave();
  }, []);

  const showPopup = (isAccepted: boolean) => {
    isAnswered.current = true;
    setAccepted(isAccepted);
    setResponded(true);
  };

  const applyPromoCode = async (code: string) => {
    if (isCodeApplied.current) return;
    const source = EUserCommentSource.RetentionOfferPromoCodeAccepted;
    await sendOnce<unknown>(`promo code ${subscriptionId}`, {
      send: () => applyPromoCodeToSubscription(accountId, subscriptionId, code, { comment, source }),
      async find() {
        const discountId = findSubscription(await getAccount(accountId), subscriptionId)?.discount?.id;
        return discountId !== discountIdBefore && discountId;
      },
    });
    isCodeApplied.current = true;
    await goOn(host.refreshAccount);
    await goOn(() => maybeRespondRetentionOffer(subscriptionId, true));
  };

  const accept = useAction(async () => {
    if (offer.retention_offer_type_id === ERetentionOfferTypeId.PromotionCode) {
      if (!offer.promoCode?.code) {
        showError('Missing required data to apply promo code');
        return;
      }
      await applyPromoCode(offer.promoCode.code);
    }
    showPopup(true);
  }, 'Promotion code could not be applied. Please contact support.');

  const turnToSupport = () => {
    isAnswered.current = true;
    goOn(() =>
      logSubscriptionCancellationAttempt(accountId, {
        cancelAtPeriodEnd: true,
        comment: cancelComments ?? '',
        cancellationReasonId: cancellationReasonId ?? 0,
      }),
    );
    log(EUserCommentSource.RetentionOfferDeclined);
    setCancellationSupportData({ reason: 'Retention offer declined', comments: cancelComments || undefined });
    if (host.onShowSupportMenu().showRetentionOfferScreenSupportMenu) openSupportMenu();
  };

  const decline = useAction(async () => {
    if (!info?.allow_in_app_cancellation__c) {
      turnToSupport();
      return;
    }
    if (!cancellationReasonId) {
      showError('No cancellation reason available');
      return;
    }
    await host.cancelPlan(cancelComments || undefined, cancellationReasonId);
    await log(EUserCommentSource.RetentionOfferDeclined);
    await goOn(() => maybeRespondRetentionOffer(subscriptionId, false));
    showPopup(false);
  }, 'Something went wrong. Please try again.');

  const takeOffer = async () => {
    const next = {
      [ERetentionOfferTypeId.Downgrade]: host.applyDowngrade,
      [ERetentionOfferTypeId.Pause]: host.applyPause,
      [ERetentionOfferTypeId.PromotionCode]: () => host.onContinuePromotionCode(offer.id),
    }[offer.retention_offer_type_id];
    if (!next) throw new Error(`Invalid retention offer type: ${offer.retention_offer_type_id}`);
    await next();
  };

  return {
    accept: accept.run,
    isAccepting: accept.isBusy,
    decline: decline.run,
    isDeclining: decline.isBusy,
    abort() {
      clearState();
      host.onCancelRetentionOffer();
    },

    accepted,
    responded,
    continuing: continuation.isBusy,
    onContinue: () =>
      continuation.run(async () => {
        if (accepted) await takeOffer().catch(error => handleError(error));
        setResponded(false);
        if (!accepted) host.onContinueRetentionOfferDeclined();
      }),
  };
}

function useComment(
  offer: RetentionOffer,
  {
    memberPriceId,
    userCommentPlanIdentifier,
  }: Pick<RetentionOfferScreenProps, 'memberPriceId' | 'userCommentPlanIdentifier'>,
) {
  const { getPlanNameByPriceId } = useProductsContext();
  return getRetentionComment({
    planIdentifier: userCommentPlanIdentifier,
    currentPlan: memberPriceId ? getPlanNameByPriceId(memberPriceId) : undefined,
    offerName: offer.name,
    ...describeRetentionOffer(offer),
  });
}
