import { EStripeSubscriptionStatus } from '@/common';
import { EBillingStatus } from './EBillingStatus';

export function calculateBillingStatusFromSubscription(
  status: string | null | undefined,
  cancelAtPeriodEnd: boolean,
): EBillingStatus {
  const billingStatus = BILLING_STATUSES[status ?? ''] ?? EBillingStatus.None;
  // What is due comes first, and a membership that has ended keeps the mark that it was to end.
  const saysMore = billingStatus === EBillingStatus.Overdue || billingStatus === EBillingStatus.Canceled;
  return cancelAtPeriodEnd && !saysMore ? EBillingStatus.CancelAtPeriodEnd : billingStatus;
}

const BILLING_STATUSES: Partial<Record<string, EBillingStatus>> = {
  [EStripeSubscriptionStatus.Active]: EBillingStatus.Regular,
  [EStripeSubscriptionStatus.PastDue]: EBillingStatus.Overdue,
  [EStripeSubscriptionStatus.Unpaid]: EBillingStatus.Overdue,
  [EStripeSubscriptionStatus.Canceled]: EBillingStatus.Canceled,
  [EStripeSubscriptionStatus.IncompleteExpired]: EBillingStatus.Canceled,
};

export function calculateIsBillingStatusMemberType(billingStatus: EBillingStatus): boolean {
  return MEMBER_STATUSES.includes(billingStatus);
}

const MEMBER_STATUSES = [
  EBillingStatus.Regular,
  EBillingStatus.Unlimited,
  EBillingStatus.Overdue,
  EBillingStatus.CancelAtPeriodEnd,
];

interface Membership {
  isFleetPayPerWash: boolean;
  billingStatus: EBillingStatus;
  memberPriceId: number | null | undefined;
}

export function calculateIsMember({ isFleetPayPerWash, billingStatus, memberPriceId }: Membership): boolean {
  return !isFleetPayPerWash && calculateIsBillingStatusMemberType(billingStatus) && memberPriceId != null;
}
