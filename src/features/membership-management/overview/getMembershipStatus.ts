import { EAccountType, EConfigurableText, EPauseStatus } from '@/common';
import type { ZudColorKey } from '@/core';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';

export interface MembershipFacts {
  billingStatus: EBillingStatus;
  memberPriceId: number | null | undefined;
  memberDatabasePriceId: number | null | undefined;
  accountType: EAccountType;
  isPrimaryAccountHolder: boolean;
  pauseStatus: EPauseStatus;
  isPrepaidCatalogMembership: boolean;
}

export interface MembershipStatus {
  label: string;
  /** The tenant's own word for the status, which goes before the label. */
  text?: EConfigurableText;
  color: ZudColorKey;
}

/** The one thing that a member has to know first about their membership. */
export function getMembershipStatus({
  billingStatus,
  memberPriceId,
  memberDatabasePriceId,
  accountType,
  isPrimaryAccountHolder,
  pauseStatus,
  isPrepaidCatalogMembership,
}: MembershipFacts): MembershipStatus {
  const byBilling = BILLING_STATUSES[billingStatus];
  const isFleet = accountType === EAccountType.Fleet || accountType === EAccountType.FleetPayPerWash;

  if (byBilling && !(billingStatus === EBillingStatus.CancelAtPeriodEnd && isPrepaidCatalogMembership))
    return byBilling;
  if (isPrepaidCatalogMembership) {
    return { label: 'Prepaid Plan', text: EConfigurableText.PrepaidPlansName, color: 'accent' };
  }
  if (pauseStatus === EPauseStatus.Pending) return { label: 'Pending Pause', color: 'yellow' };
  if (pauseStatus === EPauseStatus.Paused) return { label: 'Paused', color: 'yellow' };
  if (isFleet) return { label: 'Fleet', color: 'purple' };
  if (accountType === EAccountType.Employee) return { label: 'Employee', color: 'successDark' };
  if (!isPrimaryAccountHolder) {
    return { label: 'Linked', text: EConfigurableText.LinkedAccountPill, color: 'successDark' };
  }
  if (memberDatabasePriceId !== memberPriceId) return { label: 'Change Pending', color: 'success' };
  return { label: 'Member', text: EConfigurableText.UserSettingsMembershipStatusMember, color: 'success' };
}

/** These say more of a membership than anything else known of it. */
const BILLING_STATUSES: Partial<Record<EBillingStatus, MembershipStatus>> = {
  [EBillingStatus.None]: {
    label: 'Non-Member',
    text: EConfigurableText.UserSettingsMembershipStatusNonMember,
    color: 'warning',
  },
  [EBillingStatus.Canceled]: {
    label: 'Canceled',
    text: EConfigurableText.UserSettingsMembershipStatusCanceled,
    color: 'error',
  },
  [EBillingStatus.CancelAtPeriodEnd]: { label: 'Pending Cancellation', color: 'accent' },
  [EBillingStatus.Trial]: { label: 'Trial', color: 'primary' },
  [EBillingStatus.Unlimited]: { label: 'Unlimited', color: 'success' },
  [EBillingStatus.Overdue]: { label: 'Overdue', color: 'error' },
};
