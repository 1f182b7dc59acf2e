import { type RouteProp, useRoute } from '@react-navigation/native';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import { useLocationContext } from '@/features/locations/LocationContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { LocationDetailsScreen } from './LocationDetailsScreen';

export function LocationScreen() {
  const { locationId } = useRoute<RouteProp<LocationsParamList, 'LocationDetails'>>().params;
  const { locationsWithDistance, loadingLocations, isCalculatingDistanceToUser, userLocation } = useLocationContext();
  const location = locationsWithDistance.find(({ id }) => String(id) === locationId);

  // An old link may name one that has closed.
  if (!location && !loadingLocations) return <SomethingWentWrongScreen customText="We could not find this location." />;
  return (
    <LocationDetailsScreen
      location={location}
      isLoadingDistance={isCalculatingDistanceToUser}
      userPosition={userLocation?.coords}
    />
  );
}
