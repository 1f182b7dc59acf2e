import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberPriceIdsCustomerApp } from '@/customer/accounts/useMemberPriceIdsCustomerApp';
import { useGarageModificationHelpersGlobal } from '@/features/garage/actions/useGarageModificationHelpersGlobal';

export function useGarageModificationHelpersCustomerApp() {
  const { selectedSubscription, subscriptionPauseStatus, isFleet, isFleetPayPerWash, isPrimaryAccountHolder } =
    useAccountData();
  const { memberPriceId } = useMemberPriceIdsCustomerApp();

  return useGarageModificationHelpersGlobal({
    selectedSubscription,
    pauseStatus: subscriptionPauseStatus.pauseStatus,
    isFleet,
    isFleetPayPerWash,
    isPrimaryAccountHolder,
    memberPriceId,
  });
}
