import { type RouteProp, useRoute } from '@react-navigation/native';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import { LocationsSearchableMapList } from '@/features/locations/LocationsSearchableMapList';
import { useOpenMapsToNavigate } from '@/features/locations/useOpenMapsToNavigate';

export function LocationsInitialScreen() {
  const { params } = useRoute<RouteProp<LocationsParamList, 'Initial'>>();
  const { openMapsToNavigate } = useOpenMapsToNavigate();

  return (
    <LocationsSearchableMapList onLocationPress={params?.openInMapsAppOnSelect ? openMapsToNavigate : undefined} />
  );
}
