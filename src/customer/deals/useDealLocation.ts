import { useUserActivity } from '@/features/activity/useUserActivity';
import { useLocationContext } from '@/features/locations/LocationContext';
import { LocationsService } from '@/features/locations/LocationsService';
import { useCanUseComingSoonLocations } from '@/features/locations/useCanUseComingSoonLocations';

/** The site whose deals the customer gets: where they are, else where they washed last, else the nearest. */
export function useDealLocation() {
  const { locationsWithDistance: sites } = useLocationContext();
  const canUseComingSoonLocations = useCanUseComingSoonLocations();
  const lastSiteId = useUserActivity().lastUserCarWashActivity?.dunbrisk_location__r__external_id__c;

  return (
    LocationsService.findLocationInRadius(sites, canUseComingSoonLocations) ??
    sites.find(({ external_id__c }) => external_id__c === lastSiteId) ??
    sites[0]
  );
}
