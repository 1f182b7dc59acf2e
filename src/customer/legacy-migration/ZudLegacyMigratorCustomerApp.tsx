import { useUserContext } from '@/customer/user/UserContext';
import { useZudLegacyMigrationEndPointsGlobal } from '@/features/legacy-migration/useZudLegacyMigrationEndPointsGlobal';
import { ZudLegacyMigratorGlobal } from '@/features/legacy-migration/ZudLegacyMigratorGlobal';

interface ZudLegacyMigratorCustomerAppProps {
  onSuccess: () => void;
  onError: () => void;
}

export function ZudLegacyMigratorCustomerApp(continuations: ZudLegacyMigratorCustomerAppProps) {
  const { migrate } = useZudLegacyMigrationEndPointsGlobal();
  const { refreshZudContext } = useUserContext();

  const handleMigration = async (locationId: string) => {
    const answer = await migrate(locationId);
    await refreshZudContext().catch(() => {
      // Reported. The memberships have been moved all the same.
    });
    return answer;
  };

  return <ZudLegacyMigratorGlobal {...continuations} handleMigration={handleMigration} />;
}
