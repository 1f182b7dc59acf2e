interface RetentionStep {
  /** The vehicle's plate, or the account's name. */
  planIdentifier?: string | null;
  currentPlan?: string | null;
  offerName?: string | null;
  /** What kind of offer it is, and what comes of it. */
  type: string;
  detail: string;
}

/** What staff read in the account's notes about an offer that is to keep a member. */
export const getRetentionComment = ({ planIdentifier, currentPlan, offerName, type, detail }: RetentionStep) =>
  [
    planIdentifier ?? '',
    `Current Plan: ${currentPlan || 'Current Plan'}`,
    `Retention Offer: ${offerName || 'Retention Offer'}`,
    type,
    detail,
  ].join(' - ');
