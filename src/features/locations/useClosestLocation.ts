import { useLocationContext } from './LocationContext';

/** The customer's site, by the one rule that all features share: where they are, else the closest, else by zip code. */
export function useClosestLocation() {
  const location = useLocationContext();
  const closestLocation =
    location.currentLocation ?? location.closestLocationByGeoLocation ?? location.closestLocationByZipCode;

  return {
    closestLocation,
    closest_location_external_id: closestLocation?.external_id__c,
    latitude: location.userLatitude,
    longitude: location.userLongitude,
    loadingLocation: location.loadingClosestLocationByGeoLocation || location.isCalculatingDistanceToUser,
  };
}
