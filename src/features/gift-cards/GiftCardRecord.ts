/** A gift card that a customer has bought, got or redeemed. Customers are named by their external ids. */
export interface GiftCardRecord {
  id: string;
  code: string;
  value_in_cents: number;
  /** What is left of it. */
  balance_in_cents?: number | null;
  created: string;
  recipient_email?: string | null;
  purchased_by_user_external_id?: string | null;
  redeemed_by_user_external_id?: string | null;
  /** Nothing until its value is moved into a wallet. */
  redeemed_on?: string | null;
}
