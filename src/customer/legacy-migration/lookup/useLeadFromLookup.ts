import { useModal, useUserImpersonation } from '@/core';
import { useMigrationNavigationHelpers } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useWatchSearchingForPlanInternal } from '@/features/legacy-migration/search/useWatchSearchingForPlanInternal';
import { useLocationContext } from '@/features/locations/LocationContext';

/** Leads on from a search: to the plan, or to where it may be known yet. */
export function useLeadFromLookup() {
  const { navToScreen } = useMigrationNavigationHelpers();
  const { impersonatingUserId } = useUserImpersonation();
  const { currentLocation } = useLocationContext();
  const { showError } = useModal();

  return useWatchSearchingForPlanInternal({
    onMembershipFound: posPlanId => navToScreen(EMigrationScreens.MembershipFound, { posPlanId }),

    onMembershipNotFound(searched) {
      if (!impersonatingUserId) {
        navToScreen(EMigrationScreens.MigrationLiveLookupLocationSearch, searched);
      } else if (currentLocation) {
        const locationId = currentLocation.external_id__c;
        navToScreen(EMigrationScreens.MigrationLiveLookupUser, { ...searched, locationId });
      } else {
        showError('You must be on site to migrate a membership.');
      }
    },
  });
}
