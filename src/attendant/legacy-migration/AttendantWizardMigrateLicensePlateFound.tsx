import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import type { DescribedVehicleParams } from '@/attendant/routes/AttendantWizardParamList';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { isPlanFound } from '@/features/legacy-migration/PosPlan';
import { MigrateLicensePlateFoundLayout } from '@/features/legacy-migration/plate-match/MigrateLicensePlateFoundLayout';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';

/** The plate of a new car has a plan in the earlier system. */
export function AttendantWizardMigrateLicensePlateFound() {
  const { newVehicle } = useMigrationRouteParams<DescribedVehicleParams>();
  const { migratedPlanData: found, clearMigratedPlanData } = useMigrationContext();
  const { goToMigrateMemberFound, goBack } = useAttendantWizardNavHelpers();

  return (
    <MigrateLicensePlateFoundLayout
      navToMembershipFound={() =>
        isPlanFound(found) && goToMigrateMemberFound({ posPlanId: found.plan.pos_plan_id, newVehicle })
      }
      goBack={() => {
        clearMigratedPlanData();
        goBack();
      }}
    />
  );
}
