/** Someone who gets a part of a purchase. */
export interface PrepaidPromotionRecipient {
  firstName: string;
  /** Missing only where the buyer's own name is a single word. */
  lastName?: string;
  email: string;
  /** When the recipient hears of the gift. Buyers know of their own. */
  sendDate?: Date;
  /** Washes or plans. */
  quantity: number;
  message: string;
}
