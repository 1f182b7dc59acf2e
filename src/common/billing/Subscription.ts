import type { StripeMetadata } from './StripeMetadata';

/** A membership, as the payment provider keeps it. Its times are seconds since the epoch. */
export interface Subscription {
  id: string;
  /** An `EStripeSubscriptionStatus`, or one that the provider has added since. */
  status: string;
  created: number;
  metadata?: StripeMetadata | null;
  pause_collection?: { resumes_at?: number | null } | null;
  items: { data: { quantity?: number | null; created: number }[] };
}
