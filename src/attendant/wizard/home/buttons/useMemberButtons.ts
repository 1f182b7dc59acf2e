import {
  getAttendantAccountDataValueSafe as getValue,
  useAccountDataAttendantApp,
} from '@/attendant/acting-for/accountData';
import { useManageUserSubscriptionActions } from '@/attendant/acting-for/membership/useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from '@/attendant/acting-for/membership/useManageVehicleActionsAttendantApp';
import { useWashLimitMessage } from '@/attendant/acting-for/membership/useWashLimitMessage';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { getIsSubscriptionPaused } from '@/common';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { changeMembership } from '@/features/memberships/changeMembership';
import { useAction } from '@/ui';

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
    ...useUnpause(),
  };
}

function useUnpause() {
  const { vehicleId } = useVehicleContextAttendantApp();
  const executeApproach = useAccountApproachGlobal(useEffectiveAccountApproach());
  const { unpauseSubscription } = useManageUserSubscriptionActions();
  const { unpauseVehicleSubscription } = useManageVehicleActionsAttendantApp();
  const { refreshWashData } = useGetWashContext();
  const remember = useStillServed();

  const unpause = useAction(async () => {
    const isStillServed = remember();
    await changeMembership({
      executeApproach,
      vehicleId,
      ofAccount: unpauseSubscription,
      ofVehicle: unpauseVehicleSubscription,
    });
    if (isStillServed()) await refreshWashData();
  }, 'We could not unpause the plan. Please try again.');

  return { isUnpausing: unpause.isBusy, unpause: () => unpause.run() };
}
