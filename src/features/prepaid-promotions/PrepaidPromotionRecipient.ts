/** Someone who gets a part of a purchase. */
export interface PrepaidPromotionRecipient {
  firstName: string;
  /** Missing only where the buyer's own name is a single word. */
  lastName?: string;
  email: string;
  /** When they hear of it. The buyer has no need to. */
  sendDate?: Date;
  /** Washes or plans. */
  quantity: number;
  message: string;
}
