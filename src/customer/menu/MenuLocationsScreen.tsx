import { LocationsSearchableMapList } from '@/features/locations/LocationsSearchableMapList';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';

export function MenuLocationsScreen() {
  const navigation = useRootNavigation();
  return (
    <LocationsSearchableMapList
      onLocationPress={({ id, name }) =>
        navigation.navigate(ERootScreens.LocationsRoot, {
          screen: 'LocationDetails',
          params: { locationName: name, locationId: String(id) },
        })
      }
    />
  );
}
