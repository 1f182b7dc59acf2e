import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useFindLegacyMemberOnLicensePlateSubmitGlobal } from '@/features/legacy-migration/useFindLegacyMemberOnLicensePlateSubmitGlobal';
import { useShowMigrationMenuOptionGlobal } from '@/features/legacy-migration/useShowMigrationMenuOptionGlobal';
import { useMigrationGlobalContextCustomerApp } from './MigrationGlobalContextCustomerApp';

export function useFindLegacyMemberOnLicensePlateSubmitCustomerApp() {
  const { accountApproach, isChargePerVehicleSingle, hasActiveSubscription } = useAccountData();
  const migration = useMigrationGlobalContextCustomerApp();
  const hasRoom = useShowMigrationMenuOptionGlobal({ ...migration, accountApproach, hasActiveSubscription });

  return useFindLegacyMemberOnLicensePlateSubmitGlobal({
    setMigratedPlanData: migration.setMigratedPlanData,
    // Whoever declines the plan doesn't get the car, so that nobody is offered one that they can't have.
    isMigrationOn: hasRoom && !isChargePerVehicleSingle,
  });
}
