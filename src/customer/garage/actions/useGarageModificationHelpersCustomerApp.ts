import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberPriceIdsCustomerApp } from '@/customer/accounts/useMemberPriceIdsCustomerApp';
import { useGarageModificationHelpersGlobal } from '@/features/garage/actions/useGarageModificationHelpersGlobal';

export function useGarageModificationHelpersCustomerApp() {
  const { subscriptionPauseStatus, ...account } = useAccountData();
  const { memberPriceId } = useMemberPriceIdsCustomerApp();

  return useGarageModificationHelpersGlobal({
    ...account,
    pauseStatus: subscriptionPauseStatus.pauseStatus,
    memberPriceId,
  });
}
