import { initializeContext } from '@/core';
import { EBillingStatus } from './EBillingStatus';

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

/** Where nobody provides it, as in the attendant app, there is no member. */
export const [MemberContext, useMemberContext, MemberContextProvider] = initializeContext<Member>({
  debugName: 'Member',
  createInitial: () => ({
    billingStatus: EBillingStatus.None,
    setBillingStatus() {},
    accountHasMembership: false,
    selectedIsAccountMember: false,
    selectedIsMemberOrTrial: false,
    isInTrial: false,
    updateIsTrial() {},
    memberPriceId: null,
    memberDatabasePriceId: null,
  }),
});
