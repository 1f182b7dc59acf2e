import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useHasFreeWashesGlobal } from '@/features/wash-choice/free-washes/useHasFreeWashesGlobal';

export function useHasFreeWashesCustomerApp() {
  const { selectedIsMemberOrTrial, isInTrial } = useMemberContext();
  const { selectedSubscription } = useAccountData();
  return useHasFreeWashesGlobal({
    isMemberOrTrial: selectedIsMemberOrTrial,
    isTrial: isInTrial,
    subscription: selectedSubscription,
  });
}
