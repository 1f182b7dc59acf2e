import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { MigrationAdditionalPlansDetectedFooter } from '@/features/legacy-migration/additional-plans/MigrationAdditionalPlansDetectedFooter';
import { MigrationAdditionalPlansList } from '@/features/legacy-migration/additional-plans/MigrationAdditionalPlansList';
import { MigrationLayoutContent } from '@/features/legacy-migration/layout/MigrationLayoutContent';
import { ZudScrollContainer } from '@/ui';

/** The other plans of a member who has just brought one along. */
export function AttendantWizardMigrateAdditionalPlansScreen() {
  const { additionalPlansImported } = useMigrationContextAttendantApp();
  const { setVehicleId } = useVehicleContextAttendantApp();
  const { goToMigrateMemberFound, goToMigrateMemberLookup } = useAttendantWizardNavHelpers();

  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AttendantWizardMigratingMemberAdditionalPlansHeader}
      subheaderKey={EConfigurableText.AttendantWizardMigratingMemberAdditionalPlansSubheader}
    >
      <ZudScrollContainer>
        <MigrationLayoutContent>
          <MigrationAdditionalPlansList
            additionalPlansImported={additionalPlansImported}
            navToNextScreen={posPlanId => {
              // An additional plan is that of another car.
              setVehicleId(null);
              goToMigrateMemberFound({ posPlanId });
            }}
          />
        </MigrationLayoutContent>
      </ZudScrollContainer>
      <MigrationAdditionalPlansDetectedFooter onSearchAnotherWay={() => goToMigrateMemberLookup(undefined)} />
    </AttendantWizardLayout>
  );
}
