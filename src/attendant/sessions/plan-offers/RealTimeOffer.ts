/** A promotion that the attendant presents to the customer at the lane. */
export interface RealTimeOffer {
  id: string;
  headline?: string | null;
  /** HTML. */
  description?: string | null;
  attendant_image?: string | null;
  accept_button_text?: string | null;
  decline_button_text?: string | null;
  promo_code?: string | null;
}
