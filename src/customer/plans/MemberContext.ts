import { initializeContext } from '@/core';
import type { EBillingStatus } from '@/features/accounts/EBillingStatus';

/** The customer's membership: of the account, or of the selected vehicle where each has one of its own. */
export interface Member {
  billingStatus: EBillingStatus;
  /** Until the membership changes. */
  setBillingStatus: (billingStatus: EBillingStatus) => void;
  accountHasMembership: boolean;
  selectedIsAccountMember: boolean;
  selectedIsMemberOrTrial: boolean;
  isInTrial: boolean;
  updateIsTrial: (isInTrial: boolean) => void;
  memberPriceId?: number | null;
  /** Another one than `memberPriceId` while a change of plan lies ahead. */
  memberDatabasePriceId?: number | null;
}

export const [MemberContext, useMemberContext, MemberContextProvider] = initializeContext<Member>('Member');
