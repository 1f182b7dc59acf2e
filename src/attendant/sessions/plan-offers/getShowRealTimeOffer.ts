import { ESessionRealTimeOfferStatusId } from '@/common';

const { AbortedSessionUserCorrection, NotPresentedOutsideSla } = ESessionRealTimeOfferStatusId;

/** Whether there is an offer that can still be made, or was answered. */
export function getShowRealTimeOffer(offerId?: string | null, status?: ESessionRealTimeOfferStatusId | null) {
  return !!offerId && !!status && status !== NotPresentedOutsideSla && status !== AbortedSessionUserCorrection;
}
