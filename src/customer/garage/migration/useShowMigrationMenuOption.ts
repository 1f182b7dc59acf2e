import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';
import { useMaySearchPlan } from '@/features/legacy-migration/useMaySearchPlan';
import { useShowMigrationMenuOptionGlobal } from '@/features/legacy-migration/useShowMigrationMenuOptionGlobal';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useMigrationGlobalContextCustomerApp } from './MigrationGlobalContextCustomerApp';

/**
 * Whether the customer is offered to bring a plan along. The closest site may not take part, and in a garage that is only
 * shared they could neither change nor cancel it.
 */
export function useShowMigrationMenuOption() {
  const { accountApproach, hasActiveSubscription } = useAccountData();
  const { closestLocationByGeoLocation: site } = useLocationContext();
  const canManageGarage = useHasManageGaragePermissionsCustomerApp();
  const maySearch = useMaySearchPlan();
  const isPossible = useShowMigrationMenuOptionGlobal({
    ...useMigrationGlobalContextCustomerApp(),
    accountApproach,
    hasActiveSubscription,
  });
  return isPossible && maySearch && canManageGarage && (!site || Boolean(site.allow_migrate_memberships));
}
