import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useServed } from '@/attendant/acting-for/ServedContext';
import type { WizardHomeParams } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { getShowSelectAWash } from '@/attendant/wizard/home/buttons/showRules';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { useOpenAfterPurchase } from './useOpenAfterPurchase';

const { Home, MigrateAdditionalPlans, SelectWash } = EAttendantWizardScreens;

/** Where staff go once the customer has the plan: to their next earlier plan, else to the wash of their car. */
export function useCompleteAttendantWizardNav(posPlanId?: PosPlanId | null) {
  const { refreshIsUserMigrated } = useMigrationContextAttendantApp();
  const { selectedTunnelSession, setSelectedTunnelSessionId } = useTunnelSessionsContext();
  const { getServed } = useServed();
  const { refreshWizard } = useGetWashContext();
  const { home, openAfterPurchase } = useOpenAfterPurchase();
  const navigation = useAttendantWizardNavigation();

  return async (isStillServed: () => boolean) => {
    const furtherPlans = posPlanId ? await refreshIsUserMigrated() : [];
    if (!isStillServed()) return;
    if (furtherPlans.length) {
      openAfterPurchase(MigrateAdditionalPlans);
      return;
    }

    if (selectedTunnelSession && !getShowSelectAWash(selectedTunnelSession)) {
      navigation.navigate(home, AFTER_SALE);
    } else {
      const { vehicleId } = selectedTunnelSession?.vehicleData ?? {};
      // The plan may have been for another car than the one that is to be washed.
      if (vehicleId && Number(vehicleId) !== getServed().vehicleId) {
        setSelectedTunnelSessionId(selectedTunnelSession?.sessionData.id, { goesOn: true });
      }
      await refreshWizard();
      navigation.reset({ index: 1, routes: [{ name: Home, params: AFTER_SALE }, { name: SelectWash }] });
    }
  };
}

const AFTER_SALE: WizardHomeParams = { washCompleteData: undefined, showSessionStatusPicker: false };
