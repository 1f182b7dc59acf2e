import type { EIntervalType, Invoice } from '@/common';

/** What a membership will charge and how often. Amounts are in cents. */
export interface RecurringPaymentDetails {
  /** At the start. */
  amountDue: number;
  intervalType: `${EIntervalType}`;
  intervalCount: number;
  discount?: Invoice['discount'];
  preTaxAmount: number;
  /** What the wallet pays of it. */
  accountCredits?: number;
  /** The start, in seconds since the epoch, where that isn't now. */
  effectiveDate?: number;
}
