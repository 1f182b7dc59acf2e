import { type PropsWithChildren, useState } from 'react';
import { EZudUserLegacyMigrationStatusId } from '@/common';
import { PauseLoading } from '@/core';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { screens } from '@/customer/navigation/screens';
import { useUserContext } from '@/customer/user/UserContext';

/** Brings the memberships of the earlier point-of-sale system along, by itself or with the customer's help. */
export function MigrationGuard({ children }: PropsWithChildren) {
  const { migrationGuardComplete, setMigrationGuardComplete } = useMigrationGlobalContextCustomerApp();
  const { zud_user_legacy_migration_status_id: status } = useUserContext().currentMobileUser;
  // The status changes before the customer has read how it went.
  const [isKnownToServer] = useState(status === EZudUserLegacyMigrationStatusId.NOT_MIGRATED);
  const complete = () => setMigrationGuardComplete(true);

  if (migrationGuardComplete) return children;
  return (
    <PauseLoading>
      {isKnownToServer ? (
        <screens.ZudLegacyMigratorCustomerApp onSuccess={complete} onError={complete} />
      ) : (
        <screens.MigrationNavigator />
      )}
    </PauseLoading>
  );
}
