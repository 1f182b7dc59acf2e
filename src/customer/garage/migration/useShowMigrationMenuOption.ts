import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';
import { useMaySearchPlan } from '@/features/legacy-migration/useMaySearchPlan';
import { useShowMigrationMenuOptionGlobal } from '@/features/legacy-migration/useShowMigrationMenuOptionGlobal';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useMigrationGlobalContextCustomerApp } from './MigrationGlobalContextCustomerApp';

/**
 * Whether the customer is offered to bring a plan along. The closest site may not take part, accounts with one plan for a
 * single car join none in the app, and in a garage that is only shared they could neither change nor cancel it.
 */
export function useShowMigrationMenuOption() {
  const { accountApproach, isChargePerVehicleSingle, hasActiveSubscription } = useAccountData();
  const { closestLocationByGeoLocation: site } = useLocationContext();
  const canManageGarage = useHasManageGaragePermissionsCustomerApp();
  const maySearch = useMaySearchPlan();
  const hasRoom = useShowMigrationMenuOptionGlobal({
    ...useMigrationGlobalContextCustomerApp(),
    accountApproach,
    hasActiveSubscription,
  });
  const isPossible = hasRoom && !isChargePerVehicleSingle;
  return isPossible && maySearch && canManageGarage && (!site || Boolean(site.allow_migrate_memberships));
}
