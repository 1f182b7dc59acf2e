import { useShowMigrationMenuOptionGlobal } from '@/features/legacy-migration/useShowMigrationMenuOptionGlobal';
import { useAccountDataNullableAttendantApp } from './accountData';
import { useMigrationContextAttendantApp } from './MigrationContextAttendantApp';
import { useEffectiveAccountApproach } from './useEffectiveAccountApproach';

export function useShowMigrationMenuOptionAttendantApp() {
  const { isMigrationOn, isUserMigrated, isUserMigratedLoading } = useMigrationContextAttendantApp();
  const { hasActiveSubscription } = useAccountDataNullableAttendantApp();

  return useShowMigrationMenuOptionGlobal({
    accountApproach: useEffectiveAccountApproach(),
    hasActiveSubscription: hasActiveSubscription ?? false,
    isMigrationOn,
    isUserMigrated,
    isUserMigratedLoading,
  });
}
