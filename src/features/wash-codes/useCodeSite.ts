import { useLocationContext } from '@/features/locations/LocationContext';
import { useShowZUDIntegration } from '@/features/locations/useShowZUDIntegration';

/** The site that takes a code: the one that it was issued for, or else the one where the app is. */
export function useCodeSite(siteId: string | null | undefined) {
  const { locations, currentLocation } = useLocationContext();
  const site = locations.find(({ external_id__c }) => external_id__c === siteId) ?? currentLocation;
  const { isZUDIntegration } = useShowZUDIntegration(site);
  return { site, isHere: site?.id === currentLocation?.id, isZUDIntegration };
}
