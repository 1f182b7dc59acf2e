import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useShowMigrationMenuOptionGlobal } from '@/features/legacy-migration/useShowMigrationMenuOptionGlobal';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useMigrationGlobalContextCustomerApp } from './MigrationGlobalContextCustomerApp';

/** Whether the customer is offered to bring a plan along. The closest site may not take part. */
export function useShowMigrationMenuOption() {
  const { accountApproach, hasActiveSubscription } = useAccountData();
  const { closestLocationByGeoLocation: site } = useLocationContext();
  const isPossible = useShowMigrationMenuOptionGlobal({
    ...useMigrationGlobalContextCustomerApp(),
    accountApproach,
    hasActiveSubscription,
  });
  return isPossible && (!site || Boolean(site.allow_migrate_memberships));
}
