import { useFindLegacyMemberOnLicensePlateSubmitGlobal } from '@/features/legacy-migration/useFindLegacyMemberOnLicensePlateSubmitGlobal';
import { useMigrationGlobalContextCustomerApp } from './MigrationGlobalContextCustomerApp';

export function useFindLegacyMemberOnLicensePlateSubmitCustomerApp() {
  const { setMigratedPlanData } = useMigrationGlobalContextCustomerApp();
  return useFindLegacyMemberOnLicensePlateSubmitGlobal({ setMigratedPlanData });
}
