import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { MigrationMembershipLiveLookup } from '@/features/legacy-migration/live-lookup/MigrationMembershipLiveLookup';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { useLocationContext } from '@/features/locations/LocationContext';
import { ZudScrollContainer } from '@/ui';

/** What was looked for without success. The site's own system may know more. */
export function AttendantWizardMigrateMemberLiveLookupConfirmUserInfoScreen() {
  const searched = useMigrationRouteParams<SearchedPlanParams>();
  const { isUserMigratedLoading } = useMigrationContextAttendantApp();
  const { migratedPlanDataExternal, setMigratedPlanData } = useMigrationContext();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { currentLocation } = useLocationContext();
  const { goToMigrateMemberFound } = useAttendantWizardNavHelpers();

  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.MigrationSupportNoMembershipFoundAmHeader}
      subheaderKey={EConfigurableText.MigrationSupportNoMembershipFoundAmSubHeader}
    >
      <ZudScrollContainer flexGrow={1}>
        <MigrationMembershipLiveLookup
          {...searched}
          lookupType="attendant"
          locationId={currentLocation?.external_id__c}
          legacyPosIntegrationId={currentLocation?.legacy_pos_integration_id}
          isUserMigratedLoading={isUserMigratedLoading}
          currentUser={impersonatedUserZudContext?.mobileUser}
          onSuccess={posPlanId => {
            // From here on the found plan counts like one that the platform knows.
            setMigratedPlanData(migratedPlanDataExternal);
            goToMigrateMemberFound({ posPlanId });
          }}
        />
      </ZudScrollContainer>
    </AttendantWizardLayout>
  );
}
