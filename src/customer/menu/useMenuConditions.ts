import { EIntegrationKeys } from '@/common';
import {
  useHasAttendantModeMaintenancePermissions,
  useHasAttendantPermissions,
  useHasCsrPermissions,
  useIntegrationContext,
} from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useShowMigrationMenuOption } from '@/customer/garage/migration/useShowMigrationMenuOption';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';

export type MenuConditions = ReturnType<typeof useMenuConditions>;

/** What decides whether a tab, or an entry of the menu, is for this user, on this account, at the site closest to them. */
export function useMenuConditions() {
  const { accountType, isFleet, isFleetOrFleetPayPerWash } = useAccountData();
  const { closestLocationByGeoLocation: site } = useLocationContext();
  const { activeIntegrationsByKey } = useIntegrationContext();
  const isAttendant = useHasAttendantPermissions();
  const isMaintenanceStaff = useHasAttendantModeMaintenancePermissions();

  return {
    accountType,
    isFleet,
    isFleetOrFleetPayPerWash,
    hasRewardsClub: Boolean(activeIntegrationsByKey[EIntegrationKeys.KRS]),
    isStaff: isAttendant || isMaintenanceStaff,
    isCsr: useHasCsrPermissions(),
    mayMigratePlan: useShowMigrationMenuOption(),
    /** Nothing is ruled out while no site is known to be the closest. */
    siteAllows: (offer: SiteOffer) => !site || Boolean(site[offer]),
  };
}

type SiteOffer = Extract<keyof Site, `allow_${string}`>;
