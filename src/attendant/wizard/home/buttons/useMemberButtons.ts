import {
  getAttendantAccountDataValueSafe as getValue,
  useAccountDataAttendantApp,
} from '@/attendant/acting-for/accountData';
import { useManageUserSubscriptionActions } from '@/attendant/acting-for/membership/useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from '@/attendant/acting-for/membership/useManageVehicleActionsAttendantApp';
import { useWashLimitMessage } from '@/attendant/acting-for/membership/useWashLimitMessage';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { getIsSubscriptionPaused } from '@/common';
import { NO_VALUE } from '@/features/accounts/useAccountDataGlobal';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useOneAtATime } from '@/ui';

/** What a member's plan means for the buttons: how many washes it has left, and whether it is paused. */
export function useMemberButtons() {
  const account = useAccountDataAttendantApp();
  const { hasFreeWash, isUnknown, enablePayPerWashAfterWashLimitReached, washLimitReachedMessage, loading } =
    useWashLimitMessage();
  const isPaused = getIsSubscriptionPaused(getValue(account, 'selectedSubscription'));
  const isFleetPayPerWash = !!getValue(account, 'isFleetPayPerWash');
  const isFleetThatMayPay = !!getValue(account, 'isFleet') && !!getValue(account, 'allowPayPerWashOnAccount');
  const isLimited = !hasFreeWash && !isUnknown && !isPaused && !isFleetPayPerWash;

  return {
    loading,
    isPaused,
    /** In place of the button's own label. */
    limitLabel: isLimited ? washLimitReachedMessage || 'Wash limit reached. Pay for a wash?' : undefined,
    mayNotWash: isLimited && !enablePayPerWashAfterWashLimitReached && !isFleetThatMayPay,
    ...useUnpause(account),
  };
}

function useUnpause(account: ReturnType<typeof useAccountDataAttendantApp>) {
  const { vehicleId } = useVehicleContextAttendantApp();
  const { unpauseUserSubscription } = useManageUserSubscriptionActions();
  const { unpauseVehicleSubscription } = useManageVehicleActionsAttendantApp();
  const { refreshWashData } = useGetWashContext();
  const remember = useStillServed();
  const { isBusy, run } = useOneAtATime();

  const unpause = async () => {
    if (account === NO_VALUE) return;
    const isStillServed = remember();
    await (account.isChargePerVehicle && vehicleId ? unpauseVehicleSubscription(vehicleId) : unpauseUserSubscription());
    if (isStillServed()) await refreshWashData();
  };

  return {
    isUnpausing: isBusy,
    unpause: () =>
      run(unpause).catch(() => {
        // Reported by the request. The membership is still paused, and the button says so.
      }),
  };
}
