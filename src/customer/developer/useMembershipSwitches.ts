import { useMemberContext } from '@/customer/plans/MemberContext';
import { useUserContext } from '@/customer/user/UserContext';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';

/** Lets staff see the app as a member does, or as one whose payment is overdue, until the membership changes. */
export function useMembershipSwitches() {
  const { billingStatus, setBillingStatus, selectedIsMemberOrTrial } = useMemberContext();
  const { currentMobileUser } = useUserContext();
  const member = currentMobileUser.unlimited_washes__c ? EBillingStatus.Unlimited : EBillingStatus.Regular;
  const isOverdue = billingStatus === EBillingStatus.Overdue;

  const getStatusAfterOverdue = () => (selectedIsMemberOrTrial ? member : EBillingStatus.None);

  return [
    {
      title: 'Member (Marketing Preview)',
      isOn: selectedIsMemberOrTrial,
      toggle: () => setBillingStatus(selectedIsMemberOrTrial ? EBillingStatus.None : member),
    },
    {
      title: 'Overdue',
      isOn: isOverdue,
      toggle: () => setBillingStatus(isOverdue ? getStatusAfterOverdue() : EBillingStatus.Overdue),
    },
  ];
}
