import { type PropsWithChildren, useState } from 'react';
import { ELegacyMemberMigrationId, EZudUserLegacyMigrationStatusId } from '@/common';
import { useBrandingContext } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import {
  MigrationGlobalContextProviderCustomerApp,
  type PendingVehicleDetails,
} from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useUserContext } from '@/customer/user/UserContext';
import type { FindPosPlanResult } from '@/features/legacy-migration/PosPlan';
import { useIsUserMigratedGlobal } from '@/features/legacy-migration/useIsUserMigratedGlobal';
import { useMaySearchPlan } from '@/features/legacy-migration/useMaySearchPlan';

export function MigrationGlobalProviderCustomerApp({ children }: PropsWithChildren) {
  const isMigrationOn =
    useBrandingContext().info?.legacy_member_migration_strategy_id === ELegacyMemberMigrationId.SearchAndMigrate;
  const isExpected = useIsExpected();
  const [migrationGuardComplete, setMigrationGuardComplete] = useState(!isMigrationOn || !isExpected);
  const [migratedPlanData, setMigratedPlanData] = useState<FindPosPlanResult>();
  const [pendingVehicleDetailsFromGarageAdd, setPendingVehicleDetailsFromGarageAdd] = useState<PendingVehicleDetails>();

  return (
    <MigrationGlobalContextProviderCustomerApp
      value={{
        isMigrationOn,
        ...useIsUserMigrated(),
        migrationGuardComplete,
        setMigrationGuardComplete,
        migratedPlanData,
        setMigratedPlanData,
        pendingVehicleDetailsFromGarageAdd,
        setPendingVehicleDetailsFromGarageAdd,
      }}
    >
      {children}
    </MigrationGlobalContextProviderCustomerApp>
  );
}

/**
 * Whoever the server can bring over by itself, and whoever has just signed up and may well be a member already. In a garage
 * that is only shared the plan would become its holder's.
 */
function useIsExpected() {
  const { currentMobileUser, firstLogin } = useUserContext();
  const { isPrimaryAccountHolder, isChargePerUser, isChargePerVehicleSingle, isFleet } = useAccountData();
  const { accountHasMembership } = useMemberContext();
  const maySearch = useMaySearchPlan();

  const isWaiting =
    currentMobileUser.zud_user_legacy_migration_status_id === EZudUserLegacyMigrationStatusId.NOT_MIGRATED;
  return (
    isWaiting ||
    (firstLogin &&
      maySearch &&
      isPrimaryAccountHolder &&
      !isFleet &&
      !isChargePerVehicleSingle &&
      !(isChargePerUser && accountHasMembership))
  );
}

function useIsUserMigrated() {
  return useIsUserMigratedGlobal(useUserContext().currentMobileUser.external_id__c);
}
