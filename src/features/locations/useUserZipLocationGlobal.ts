import { useFetchDataWithDependencies } from '@/core';
import { findPlace } from '@/sdk/geocoding';
import type { PositionFix } from '@/sdk/location';
import { createPositionFix } from './createPositionFix';
import { mapLocationWithDistance } from './mapLocationWithDistance';
import type { SiteWithDistance } from './Site';
import { sortByZipCode } from './sitesByText';
import { useCanUseComingSoonLocations } from './useCanUseComingSoonLocations';

type UserZipLocationInput = {
  locationsWithDistance: SiteWithDistance[];
  loadingUserLocation: boolean;
  userLocation?: PositionFix;
  userZipCode?: string | null;
};

/** The sites that the user may use, those nearest to their zip code first. */
export function useUserZipLocationGlobal({
  locationsWithDistance,
  loadingUserLocation,
  userLocation,
  userZipCode,
}: UserZipLocationInput) {
  const canUseComingSoonLocations = useCanUseComingSoonLocations();
  // The earlier position serves while the next is looked up.
  const { data: found, loading } = useFetchDataWithDependencies(() => lookUp(userZipCode), [userZipCode], {
    followsAccount: false,
  });
  const zipPosition = userZipCode ? found : undefined;
  const isLookingUp = Boolean(userZipCode) && loading;

  const sites = locationsWithDistance.filter(site => canUseComingSoonLocations || !site.coming_soon__c);
  const position = zipPosition ?? userLocation;

  return {
    zipLocations: position ? mapLocationWithDistance(sites, position) : sortByZipCode(sites, userZipCode),
    isCalculatingDistanceToUserZip: !zipPosition && (isLookingUp || (!userLocation && loadingUserLocation)),
  };
}

async function lookUp(zipCode: string | null | undefined) {
  // Without a place the device's position serves, or the zip codes of the sites.
  const place = zipCode ? await findPlace(zipCode).catch(() => undefined) : undefined;
  return place && createPositionFix(place);
}
