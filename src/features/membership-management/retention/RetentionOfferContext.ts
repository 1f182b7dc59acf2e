import type { ERetentionOfferTypeId } from '@/common';
import { initializeContext } from '@/core';

/** What is offered to a member who wants to leave, so that they stay. */
export interface RetentionOffer {
  id: number;
  name?: string | null;
  /** What accepting it does. */
  retention_offer_type_id: ERetentionOfferTypeId;
  /** To which the member may change. */
  plans?: unknown[] | null;
  promoCode?: { code: string } | null;
  promotion_image_url?: string | null;
  /** HTML, as are the texts that answer the member. */
  promotion_text?: string | null;
  accept_offer_text?: string | null;
  decline_offer_text?: string | null;
  accept_offer_button_text?: string | null;
  decline_offer_button_text?: string | null;
  nav_header_text?: string | null;
}

/** The offer, from the moment the member asks to cancel until they have answered it. */
export interface RetentionOfferState {
  retentionOffer?: RetentionOffer;
  /** What the member has said, and why they want to leave. */
  cancelComments?: string;
  cancellationReasonId?: number;
  maybeGetRetentionOffer: (
    subscriptionId: string,
    cancelComments: string | undefined,
    cancellationReasonPicklistId: number | undefined,
  ) => Promise<RetentionOffer | undefined>;
  /** Does nothing where there is no offer to answer. */
  maybeRespondRetentionOffer: (subscriptionId: string, accepted: boolean) => Promise<void>;
  setCancelComments: (cancelComments: string | undefined) => void;
  setCancellationReasonId: (cancellationReasonId: number | undefined) => void;
  clearState: () => void;
}

export const [RetentionOfferContext, useRetentionOffer, RetentionOfferContextProvider] =
  initializeContext<RetentionOfferState>('Retention offer');
