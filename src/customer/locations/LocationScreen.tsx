import { type RouteProp, useRoute } from '@react-navigation/native';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import { useLocationContext } from '@/features/locations/LocationContext';
import { LocationDetailsScreen } from './LocationDetailsScreen';

export function LocationScreen() {
  const { locationId } = useRoute<RouteProp<LocationsParamList, 'LocationDetails'>>().params;
  const { locationsWithDistance, isCalculatingDistanceToUser, userLocation } = useLocationContext();

  return (
    <LocationDetailsScreen
      location={locationsWithDistance.find(({ id }) => String(id) === locationId)}
      isLoadingDistance={isCalculatingDistanceToUser}
      userPosition={userLocation?.coords}
    />
  );
}
