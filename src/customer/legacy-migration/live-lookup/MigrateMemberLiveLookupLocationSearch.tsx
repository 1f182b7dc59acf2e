import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useMigrationNavigationHelpers } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { LocationsSearchableMapList } from '@/features/locations/LocationsSearchableMapList';

/** Where customers whose plan wasn't found choose the site that sold it to them. */
export function MigrateMemberLiveLookupLocationSearch() {
  const searched = useMigrationRouteParams<SearchedPlanParams>();
  const { navToScreen } = useMigrationNavigationHelpers();
  const text = useConfigurableText();

  return (
    <LocationsSearchableMapList
      headerConfig={{
        headerText: text(
          EConfigurableText.MigrationSupportNoMembershipFoundEndUserWhichLocationText,
          'Which location did you sign up at?',
        ),
      }}
      onLocationPress={({ external_id__c }) =>
        navToScreen(EMigrationScreens.MigrationLiveLookupUser, { ...searched, locationId: external_id__c })
      }
    />
  );
}
