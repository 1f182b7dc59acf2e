import { EAccountType, EIntegrationKeys } from '@/common';
import {
  useBrandingContext,
  useHasAttendantModeMaintenancePermissions,
  useHasAttendantPermissions,
  useHasCsrPermissions,
  useIntegrationContext,
} from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { MenuHelper } from './MenuHelper';

/** The entries of the tenant's menu that are for this user, on this account, at the site closest to them. */
export function useListedMenuOptions() {
  const { moreMenuOptions } = useBrandingContext();
  const { accountType, isFleet, isFleetOrFleetPayPerWash } = useAccountData();
  const { closestLocationByGeoLocation: site } = useLocationContext();
  const isStaff = useHasAttendantPermissions();
  const isMaintenanceStaff = useHasAttendantModeMaintenancePermissions();
  const isCsr = useHasCsrPermissions();
  const { activeIntegrationsByKey } = useIntegrationContext();

  const rules = new Map<string, unknown>([
    ['LinkedAccounts', !isFleetOrFleetPayPerWash && accountType !== EAccountType.Employee],
    ['Gift Cards', !isFleetOrFleetPayPerWash && (!site || site.allow_gift_card_sales)],
    ['Prepaid Washes', !isFleet && (!site || site.allow_prepaid_wash_sales)],
    ['Tell a Friend and Earn $', !site || site.allow_refer_a_friend],
    ['MigrateExistingPlan', !site || site.allow_migrate_memberships],
    ['KrsRewardsMore', activeIntegrationsByKey[EIntegrationKeys.KRS]],
    ['AttendantMode', isStaff || isMaintenanceStaff],
    ['Dev', isCsr],
  ]);

  return moreMenuOptions.filter(({ name, external_url__c }) => {
    if (MenuHelper.isUrlMenuKey(name)) return Boolean(external_url__c);
    return rules.has(name) ? Boolean(rules.get(name)) : true;
  });
}
