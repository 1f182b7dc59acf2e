import { useServed } from '@/attendant/acting-for/ServedContext';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';

/**
 * Goes on with an earlier plan and its car. Unless staff had chosen that one themselves, it isn't meant when they come
 * back for another plan.
 */
export function useOpenPlanCheckout() {
  const { getServed } = useServed();
  const { setVehicleId } = useVehicleContextAttendantApp();
  const openInWizard = useOpenInWizard();

  return (posPlanId: PosPlanId, chosenVehicleId?: number | null) => {
    const { vehicleId } = getServed();
    setVehicleId(vehicleId, { isVehicleChosen: vehicleId === chosenVehicleId });
    openInWizard(EAttendantWizardScreens.MigrateCheckout, { posPlanId });
  };
}
