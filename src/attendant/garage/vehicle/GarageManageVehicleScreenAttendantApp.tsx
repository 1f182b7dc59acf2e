import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useOpenPaymentSelectorAttendantApp } from '@/attendant/acting-for/details/useOpenPaymentSelectorAttendantApp';
import { useManageUserSubscriptionActions } from '@/attendant/acting-for/membership/useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from '@/attendant/acting-for/membership/useManageVehicleActionsAttendantApp';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import { useMemberPriceAttendantApp } from '@/attendant/plan-sale/useMemberPriceAttendantApp';
import { useTieredPriceInfoAttendantApp } from '@/attendant/plan-sale/useTieredPriceInfoAttendantApp';
import { useManageVehicleNavActionsAttendantApp } from '@/attendant/routes/useManageVehicleNavActionsAttendantApp';
import { useGetVehicleMemberPillDataAttendantApp } from '@/attendant/wash-sale/useGetVehicleMemberPillDataAttendantApp';
import { findPresentItem } from '@/common';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { useGarageContext } from '@/features/garage/GarageContext';
import { GarageManageVehicleScreenGlobal } from '@/features/garage/manage/GarageManageVehicleScreenGlobal';
import { getPriceInfoForAll } from '@/features/products/prices/getPriceInfo';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { useGarageModificationHelpersAttendantApp } from './useGarageModificationHelpersAttendantApp';

/** The customer's vehicle, and what staff can do with it and its plan. */
export function GarageManageVehicleScreenAttendantApp() {
  const { selectedVehicle } = useGarageContext();
  const guestVehicle = useGuestVehicle();
  const { accounts } = useGetAccountsOverview();
  const {
    selectedSubscription,
    isChargePerVehicleMulti,
    isChargePerVehicleSingle,
    isFleetChargePerVehicle,
    isFleetOrFleetPayPerWash,
  } = useAccountDataNullableAttendantApp();
  const { allowedToTransfer, showReactivate, showUnpause } = useGarageModificationHelpersAttendantApp();
  const { memberPrice } = useMemberPriceAttendantApp();

  return (
    <GarageManageVehicleScreenGlobal
      selectedSubscription={selectedSubscription}
      isChargePerVehicleMulti={isChargePerVehicleMulti ?? false}
      isFleetChargePerVehicle={isFleetChargePerVehicle ?? false}
      // From here staff reach the membership of whoever is charged by vehicle. A fleet manages its own.
      showPlanOfAccount={!!isChargePerVehicleSingle && !isFleetOrFleetPayPerWash}
      priceDisplay={getPriceInfoForAll(
        memberPrice,
        useTieredPriceInfoAttendantApp(memberPrice),
        findPresentItem(selectedSubscription)?.quantity,
      )}
      currentPrice={memberPrice}
      vehiclePillData={useGetVehicleMemberPillDataAttendantApp({
        accounts,
        garageVehicle: selectedVehicle ?? guestVehicle,
      })}
      allowedToTransfer={allowedToTransfer}
      showReactivate={showReactivate}
      showUnpause={showUnpause}
      editVehilceActions={{ ...useManageUserSubscriptionActions(), ...useManageVehicleActionsAttendantApp() }}
      executeApproach={useAccountApproachGlobal(useEffectiveAccountApproach())}
      navActions={useManageVehicleNavActionsAttendantApp()}
      {...useOpenPaymentSelectorAttendantApp()}
    />
  );
}
