import { EkLoadingScreen } from '@/core';
import { LocationsScrollableList } from '@/features/locations/LocationsScrollableList';
import { useLocations } from '@/features/locations/useLocations';

/** Without distances: visitors aren't asked where they are. */
export function ApLocations() {
  const { locations, isLoadingLocations } = useLocations();

  if (isLoadingLocations) return <EkLoadingScreen />;
  return <LocationsScrollableList locations={locations} loadingLocationCard={false} />;
}
