import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { calculateIsActiveSubscription } from '@/common';
import { useChargePerVehicleAddPlanButtonGlobal } from '@/features/plans/membership/useChargePerVehicleAddPlanButtonGlobal';

export function useChargePerVehicleAddPlanButtonAttendantApp() {
  const { isChargePerVehicle, isFleet, isFleetPayPerWash, isPrimaryAccountHolder, accountVehicles } =
    useAccountDataNullableAttendantApp();
  const { currentVehicle, setVehicleId } = useVehicleContextAttendantApp();
  const mayBuyPlan = !usePlanRefusal();
  const openInWizard = useOpenInWizard();

  const button = useChargePerVehicleAddPlanButtonGlobal({
    isChargePerVehicle: !!isChargePerVehicle,
    isFleet: !!isFleet,
    isFleetPayPerWash: !!isFleetPayPerWash,
    isPrimaryAccountHolder: !!isPrimaryAccountHolder,
    accountVehicles: accountVehicles ?? [],
    goToSignup() {
      // The plan is for the car at the lane, unless that has one.
      if (calculateIsActiveSubscription(currentVehicle?.subscription)) setVehicleId(null);
      openInWizard(EAttendantWizardScreens.SelectPlan);
    },
  });
  return { ...button, showJoinNowButton: button.showJoinNowButton && mayBuyPlan };
}
