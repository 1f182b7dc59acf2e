import { type RouteProp, useRoute } from '@react-navigation/native';
import { LocationsSearchableMapList } from '@/features/locations/LocationsSearchableMapList';
import { useOpenMapsToNavigate } from '@/features/locations/useOpenMapsToNavigate';
import type { LocationsParamList } from '@/features/navigation/LocationsParamList';

export function LocationsInitialScreen() {
  const { params } = useRoute<RouteProp<LocationsParamList, 'Initial'>>();
  const { openMapsToNavigate } = useOpenMapsToNavigate();

  return (
    <LocationsSearchableMapList onLocationPress={params?.openInMapsAppOnSelect ? openMapsToNavigate : undefined} />
  );
}
