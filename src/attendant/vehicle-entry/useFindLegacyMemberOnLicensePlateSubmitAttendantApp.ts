import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useFindLegacyMemberOnLicensePlateSubmitGlobal } from '@/features/legacy-migration/useFindLegacyMemberOnLicensePlateSubmitGlobal';

export function useFindLegacyMemberOnLicensePlateSubmitAttendantApp() {
  const { setMigratedPlanData, isMigrationOn } = useMigrationContextAttendantApp();
  return useFindLegacyMemberOnLicensePlateSubmitGlobal({ setMigratedPlanData, isMigrationOn });
}
