import { EBillingStatus } from '@/features/accounts/EBillingStatus';

export type WashContent =
  'findLocation' | 'wallet' | 'inactiveEmployee' | 'inactiveMembership' | 'overduePayment' | 'noSubscription';

interface Customer {
  /** Staff serve someone without an account. */
  isGuestMode: boolean;
  /** Staff act for the customer. */
  isUserImpersonateMode: boolean;
  /** The customer has asked for a single wash. */
  payPerWash: boolean;
  hasWalletWashesAvailable: boolean;
  isEmployee: boolean;
  isActiveEmployee: boolean;
  selectedIsMemberOrTrial: boolean;
  billingStatus: EBillingStatus;
  isFleetOrFleetPayPerWash: boolean;
  hasActiveSubscription: boolean;
  isPrimaryAccountHolder: boolean;
}

/** What the wash tab has for a customer: the way to a wash, or the reason why there is none. */
export function selectWashContent(customer: Customer): WashContent {
  if (customer.isGuestMode || customer.payPerWash) return 'findLocation';
  if (customer.hasWalletWashesAvailable) return 'wallet';
  if (customer.isEmployee && !customer.isActiveEmployee) return 'inactiveEmployee';

  const isOverdue = customer.billingStatus === EBillingStatus.Overdue;
  if (customer.selectedIsMemberOrTrial) return isOverdue ? 'overduePayment' : 'findLocation';
  if (customer.isFleetOrFleetPayPerWash) {
    if (!customer.hasActiveSubscription) return 'inactiveMembership';
    return isOverdue ? 'overduePayment' : 'findLocation';
  }
  const canJoin = customer.isPrimaryAccountHolder && !customer.isEmployee && !customer.isUserImpersonateMode;
  return canJoin ? 'noSubscription' : 'findLocation';
}
