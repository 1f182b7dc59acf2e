import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { forPlanBuyer } from '@/attendant/plan-sale/forPlanBuyer';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useZudLegacyMigrationEndPointsGlobal } from '@/features/legacy-migration/useZudLegacyMigrationEndPointsGlobal';
import { ZudLegacyMigratorGlobal } from '@/features/legacy-migration/ZudLegacyMigratorGlobal';

/** Moves the memberships of a customer whom the server knows from the earlier system, all at once. */
export const ZudLegacyMigratorAttendantApp = forPlanBuyer(ZudLegacyMigrator, {
  isForOtherCar: true,
  isMovedByServer: true,
});

function ZudLegacyMigrator() {
  const { migrate } = useZudLegacyMigrationEndPointsGlobal();
  const { refreshUserAccountContext } = useUserContextAttendantApp();
  const navigation = useAttendantWizardNavigation();

  return (
    <ZudLegacyMigratorGlobal
      handleMigration={async locationId => {
        const answer = await migrate(locationId);
        // It never fails.
        await refreshUserAccountContext();
        return answer;
      }}
      onSuccess={() => {
        navigation.goBack();
        navigation.navigate(EAttendantWizardScreens.Garage, {
          screen: EGarageScreens.Initial,
          params: { selectMode: ESelectMode.Manage },
        });
      }}
      onError={() => navigation.goBack()}
    />
  );
}
