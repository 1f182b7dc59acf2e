import { useRef } from 'react';
import { ESessionRealTimeOfferStatusId } from '@/common';
import { useFetchDataByKey, useModal, useOnChange, useTunnelSessionApi } from '@/core';
import { useAction } from '@/ui';
import { getShowRealTimeOffer } from './getShowRealTimeOffer';
import type { RealTimeOffer } from './RealTimeOffer';

const { AbortedSessionUserCorrection, AcceptedCompleted, AcceptedNotCompleted, Declined } =
  ESessionRealTimeOfferStatusId;

interface SelectedSession {
  selectedTunnelSessionId?: string;
  /** Missing where nothing is offered. */
  sessionRealTimeOfferOfferId?: string | null;
  sessionRealTimeOfferStatusId?: ESessionRealTimeOfferStatusId | null;
}

interface OfferAnswer {
  realTimeOffer?: RealTimeOffer | null;
  offer_status_id?: ESessionRealTimeOfferStatusId | null;
}

/** What is offered to the customer of the selected session, and what they say to it. */
export function useSessionRealTimeOffer({
  selectedTunnelSessionId: sessionId,
  sessionRealTimeOfferOfferId: offerId,
  sessionRealTimeOfferStatusId,
}: SelectedSession) {
  const { post } = useTunnelSessionApi();
  const { showError } = useModal();

  const heldByServer = useRef<{ sessionId?: string; offerStatusId: OfferAnswer['offer_status_id'] }>(undefined);
  const { data, error, loading, retry } = useFetchDataByKey(
    offerId ? [sessionId, offerId].join() : undefined,
    async () => {
      const answer = await post<OfferAnswer | undefined>('get-session-real-time-offer', { sessionId });
      heldByServer.current = { sessionId, offerStatusId: answer?.offer_status_id };
      return answer?.realTimeOffer && { ...answer.realTimeOffer, offer_status_id: answer.offer_status_id };
    },
    { followsAccount: false },
  );
  // The offer was made to somebody else, who turned out not to sit in the car.
  const isAborted = sessionRealTimeOfferStatusId === AbortedSessionUserCorrection;
  const offer = (!error && !isAborted && data) || undefined;
  useOnChange(() => {
    if (error) showError('Failed to load offer. Please try again.');
  }, [error]);

  /** Says so for the session that was selected at the press, whoever is served by then. */
  const update = async (offerStatusId: ESessionRealTimeOfferStatusId) => {
    if (offer && sessionId) await post('update-session-real-time-offer-status', { sessionId, offerStatusId });
  };
  /** The offer is shown as the server has it afterwards, also when it has refused. */
  const answer = async (offerStatusId: ESessionRealTimeOfferStatusId) => {
    if (!offer) return;
    const updating = update(offerStatusId);
    await Promise.allSettled([updating]);
    await retry();
    // Where only the answer was lost, nothing has failed.
    const held = heldByServer.current;
    if (held?.sessionId !== sessionId || held?.offerStatusId !== offerStatusId) await updating;
  };

  const accept = useAction(() => answer(AcceptedNotCompleted), 'Failed to accept offer. Please try again.');
  const decline = useAction(() => answer(Declined), 'Failed to decline offer. Please try again.');
  const complete = useAction(() => update(AcceptedCompleted), 'Failed to update offer status. Please try again.');

  return {
    realTimeOffer: offer,
    maybeAcceptedOffer: offer?.offer_status_id === AcceptedNotCompleted ? offer : undefined,
    fetchingRealTimeOffer: loading,
    refetchRealTimeOffer: retry,
    acceptingRealTimeOfferLoading: accept.isBusy,
    decliningRealTimeOfferLoading: decline.isBusy,
    handleAcceptRealTimeOffer: () => accept.run(),
    handleDeclineRealTimeOffer: () => decline.run(),
    /** Whoever has declined the offer buys without it. */
    maybeUpdateRealTimeOfferStatusOnCheckoutComplete: async () => {
      if (offer?.offer_status_id !== Declined) await complete.run();
    },
    showRealTimeOfferBadge: getShowRealTimeOffer(offer?.id, sessionRealTimeOfferStatusId),
  };
}
