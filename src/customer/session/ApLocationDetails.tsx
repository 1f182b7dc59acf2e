import { type RouteProp, useRoute } from '@react-navigation/native';
import { LocationDetailsScreen } from '@/customer/locations/LocationDetailsScreen';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import { useLocations } from '@/features/locations/useLocations';

/** Without a distance: visitors aren't asked where they are. */
export function ApLocationDetails() {
  const { locationId } = useRoute<RouteProp<LocationsParamList, 'LocationDetails'>>().params;
  const { locations } = useLocations();
  return <LocationDetailsScreen location={locations.find(({ id }) => String(id) === locationId)} />;
}
