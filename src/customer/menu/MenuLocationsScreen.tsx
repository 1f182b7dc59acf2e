import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { LocationsSearchableMapList } from '@/features/locations/LocationsSearchableMapList';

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
