import { useState } from 'react';
import { getHiddenPosition } from './hiddenPosition';
import { LocationsService } from './LocationsService';
import { mapLocationWithDistance } from './mapLocationWithDistance';
import type { Site } from './Site';
import { useCanUseComingSoonLocations } from './useCanUseComingSoonLocations';
import { useLocations } from './useLocations';
import { useUserLocation } from './useUserLocation';
import { useUserZipLocationGlobal } from './useUserZipLocationGlobal';

export type LocationContextValue = ReturnType<typeof useLocationContextProvider>;

/** The sites as seen from the user: how far each one is, at which they are, and which is the closest. */
export function useLocationContextProvider({ userZipCode }: { userZipCode?: string | null }) {
  const { locations, isLoadingLocations, isRetryingLocations, refreshLocations } = useLocations();
  const { userLocation, loading: loadingUserLocation, permissionState, ...position } = useUserLocation();
  const canUseComingSoonLocations = useCanUseComingSoonLocations();
  // The attendant app stays at the site that it was locked to, wherever the device is.
  const [lockedLocation, setOverrideUserLocation] = useState<Site>();

  const locationsWithDistance = mapLocationWithDistance(locations, userLocation);
  const nearest = locationsWithDistance.find(
    site => site.distanceToUser !== undefined && (canUseComingSoonLocations || !site.coming_soon__c),
  );
  const { zipLocations, isCalculatingDistanceToUserZip } = useUserZipLocationGlobal({
    locationsWithDistance,
    loadingUserLocation,
    userLocation,
    userZipCode,
  });
  const isWaitingForPosition = !userLocation && loadingUserLocation;

  // The server's own record: it stays the same while the user moves, and so does what was loaded for the site.
  const getRecord = (found?: Pick<Site, 'id'>) => locations.find(({ id }) => id === found?.id);
  const watchedCurrentLocation = getRecord(
    LocationsService.findLocationInRadius(locationsWithDistance, canUseComingSoonLocations),
  );

  return {
    /** In the server's order. */
    locations,
    loadingLocations: isLoadingLocations,
    isRetryingLocations,
    /** The nearest first. */
    locationsWithDistance,
    watchedCurrentLocation,
    /** Where the user is, if at a site at all. */
    currentLocation: lockedLocation ? (getRecord(lockedLocation) ?? lockedLocation) : watchedCurrentLocation,
    closestLocationByGeoLocation: permissionState.permissionData?.granted ? getRecord(nearest) : undefined,
    closestLocationByZipCode: getRecord(zipLocations[0]),
    userLocation,
    overridenUserCoordinates: position.overridenUserLocation,
    userLatitude: userLocation?.coords.latitude,
    userLongitude: userLocation?.coords.longitude,
    permissionState,
    /** Then nobody can say that the user is at no site. */
    hiddenPosition: position.overridenUserLocation ? undefined : getHiddenPosition(permissionState),
    loadingUserLocation,
    loadingClosestLocationByGeoLocation: isLoadingLocations || isWaitingForPosition,
    isCalculatingDistanceToUser: isWaitingForPosition && isCalculatingDistanceToUserZip,
    refreshLocations,
    refreshUserLocation: position.forceRefreshUserLocation,
    requestPermissions: position.requestPermissions,
    updateLocationServicesEnabled: position.updateLocationServicesEnabled,
    handleOverrideUserCoordinates: position.handleOverride,
    setOverrideUserLocation,
  };
}
