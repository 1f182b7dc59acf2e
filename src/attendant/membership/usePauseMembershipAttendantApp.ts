import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useManageUserSubscriptionActions } from '@/attendant/acting-for/membership/useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from '@/attendant/acting-for/membership/useManageVehicleActionsAttendantApp';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useMemberPriceAttendantApp } from '@/attendant/plan-sale/useMemberPriceAttendantApp';
import { useTieredPriceInfoAttendantApp } from '@/attendant/plan-sale/useTieredPriceInfoAttendantApp';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { goOn } from '@/features/checkout/paying/goOn';
import { usePauseMembershipGlobal } from '@/features/membership-management/pause/usePauseMembershipGlobal';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { useShowGarage } from './useShowGarage';
import { useWhileServed } from './useWhileServed';

export function usePauseMembershipAttendantApp() {
  const { memberPriceId, memberDatabasePriceId, selectedSubscription, pauseStatus } =
    useAccountDataUnsafeIfNoContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { pauseUserSubscription } = useManageUserSubscriptionActions();
  const { pauseVehicleSubscription } = useManageVehicleActionsAttendantApp();
  const { maybeRespondRetentionOffer } = useRetentionOffer();
  const whileServed = useWhileServed();
  const showGarage = useShowGarage();

  return usePauseMembershipGlobal({
    memberPriceId,
    memberDatabasePriceId,
    selectedSubscription,
    pauseStatus,
    currentPlanPriceDisplay: useTieredPriceInfoAttendantApp(useMemberPriceAttendantApp().memberPrice),
    executeApproach: useAccountApproachGlobal(useEffectiveAccountApproach()),
    pauseSubscription: (...pause) => whileServed(() => pauseUserSubscription(...pause)),
    pauseVehicleSubscription: (...pause) => whileServed(() => pauseVehicleSubscription(...pause)),
    selectedVehicleId: currentVehicle?.vehicleId,
    onComplete() {
      // Before its screen goes, and the offer with it.
      if (selectedSubscription) goOn(() => maybeRespondRetentionOffer(selectedSubscription.id, true));
      showGarage();
    },
  });
}
