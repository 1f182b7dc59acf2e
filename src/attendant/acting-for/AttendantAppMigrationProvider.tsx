import type { PropsWithChildren } from 'react';
import { ELegacyMemberMigrationId } from '@/common';
import { useBrandingContext } from '@/core';
import type { FindPosPlanResult } from '@/features/legacy-migration/PosPlan';
import { useIsUserMigratedGlobal } from '@/features/legacy-migration/useIsUserMigratedGlobal';
import { MigrationContextProviderAttendantApp } from './MigrationContextAttendantApp';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useSaleState } from './useSaleState';

export function AttendantAppMigrationProvider({ children }: PropsWithChildren) {
  const { info } = useBrandingContext();
  const { impersonatedUserZudContext, isGuest } = useUserContextAttendantApp();
  const [migratedPlanData, setMigratedPlanData] = useSaleState<FindPosPlanResult | undefined>(undefined);

  const strategy = info?.legacy_member_migration_strategy_id;
  const canHaveMigrated = strategy !== ELegacyMemberMigrationId.None && !isGuest;

  return (
    <MigrationContextProviderAttendantApp
      value={{
        isMigrationOn: strategy === ELegacyMemberMigrationId.SearchAndMigrate,
        ...useIsUserMigratedGlobal(canHaveMigrated ? impersonatedUserZudContext?.mobileUser.external_id__c : undefined),
        migratedPlanData,
        setMigratedPlanData,
      }}
    >
      {children}
    </MigrationContextProviderAttendantApp>
  );
}
