/** The kinds of offer made at the lane. */
export enum ERealTimeOfferTypeId {
  SubscriptionPromotion = 1,
}

export enum ERealTimeOfferTypeLabel {
  SubscriptionPromotion = 'Subscription Promotion',
}

export const REAL_TIME_OFFER_TYPE_OPTIONS = [
  { value: ERealTimeOfferTypeId.SubscriptionPromotion, label: ERealTimeOfferTypeLabel.SubscriptionPromotion },
];

/** What became of the offer to a tunnel session's customer. */
export enum ESessionRealTimeOfferStatusId {
  NotPresentedNoCustomerInteraction = 1,
  NotPresentedOutsideSla = 2,
  Declined = 3,
  AcceptedNotCompleted = 4,
  AcceptedCompleted = 5,
  AbortedSessionUserCorrection = 6,
}

export enum ESessionRealTimeOfferStatusLabel {
  NotPresentedNoCustomerInteraction = 'Not Presented - No Customer Interaction',
  NotPresentedOutsideSla = 'Not Presented - Outside SLA',
  Declined = 'Declined',
  AcceptedNotCompleted = 'Accepted - Not Completed',
  AcceptedCompleted = 'Accepted - Completed',
  AbortedSessionUserCorrection = 'Aborted - Session User Correction',
}
