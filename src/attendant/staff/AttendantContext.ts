import { initializeContext, type ZudUserContextRecord } from '@/core';

interface AttendantContextValue {
  /** The staff member, whomever they serve. Missing until it's loaded. */
  attendantZudContext?: ZudUserContextRecord;
  refreshAttendantContext: () => Promise<unknown>;
  /** When a card of the customer at the lane was last changed: a member's wash may be pulled for a while after it. */
  paymentMethodUpdatedAt?: Date;
  setPaymentMethodUpdatedAt: (changed: Date | undefined) => void;
}

export const [AttendantContext, useAttendantContext, AttendantContextProvider] =
  initializeContext<AttendantContextValue>('Impersonation Attendant App');
