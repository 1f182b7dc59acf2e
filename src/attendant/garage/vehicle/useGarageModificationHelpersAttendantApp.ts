import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { EPauseStatus } from '@/common';
import { useGarageModificationHelpersGlobal } from '@/features/garage/actions/useGarageModificationHelpersGlobal';

export function useGarageModificationHelpersAttendantApp() {
  const account = useAccountDataNullableAttendantApp();
  return useGarageModificationHelpersGlobal({
    selectedSubscription: account.selectedSubscription,
    pauseStatus: account.pauseStatus ?? EPauseStatus.None,
    isFleet: !!account.isFleet,
    isFleetPayPerWash: !!account.isFleetPayPerWash,
    isPrimaryAccountHolder: !!account.isPrimaryAccountHolder,
    memberPriceId: account.memberPriceId,
  });
}
