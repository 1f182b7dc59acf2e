import { initializeContext } from '@/core';
import type { FindPosPlanResult } from '@/features/legacy-migration/PosPlan';
import type { useIsUserMigratedGlobal } from '@/features/legacy-migration/useIsUserMigratedGlobal';

type MigrationContextAttendantAppValue = ReturnType<typeof useIsUserMigratedGlobal> & {
  /** Whether plans of the operator's earlier system can be brought along. */
  isMigrationOn: boolean;
  /** The plan that was found for the customer at the lane. */
  migratedPlanData?: FindPosPlanResult;
  setMigratedPlanData: (found: FindPosPlanResult | undefined) => void;
};

export const [MigrationContextAttendantApp, useMigrationContextAttendantApp, MigrationContextProviderAttendantApp] =
  initializeContext<MigrationContextAttendantAppValue>('Attendant App Migration Context');
