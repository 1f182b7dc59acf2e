import { useGetPosImportedPlan } from '@/attendant/acting-for/membership/useGetPosImportedPlan';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useSessionActions } from '@/attendant/sessions/useSessionActions';

/** What staff do at the wizard's home: sell to the customer, or put their visit right. */
export function useAttendantWizardActions() {
  const navigation = useAttendantWizardNavigation();
  const { goToManageMembership, goToMigrateMemberLookup } = useAttendantWizardNavHelpers();
  const { vehicleData, sessionData } = useTunnelSessionsContext().selectedTunnelSession ?? {};
  const { posImportedPlanData } = useGetPosImportedPlan(sessionData?.posPlanImportedId);

  return {
    ...useSessionActions(),
    getAMembership: () => navigation.navigate(EAttendantWizardScreens.SelectPlan),
    migrateAccount: () =>
      goToMigrateMemberLookup({
        licensePlateNumberValue: vehicleData?.licensePlateNumber || undefined,
        licensePlateStateValue: vehicleData?.licensePlateState || undefined,
        rfidValue: posImportedPlanData?.rfid || undefined,
      }),
    manageMembership: goToManageMembership,
  };
}
