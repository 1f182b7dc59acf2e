import { EkLoadingScreen } from '@/core';
import { LocationsScrollableList } from '@/features/locations/LocationsScrollableList';
import { RetryingLocations } from '@/features/locations/RetryingLocations';
import { useLocations } from '@/features/locations/useLocations';

/** Without distances: visitors aren't asked where they are. */
export function ApLocations() {
  const { locations, isLoadingLocations, isRetryingLocations } = useLocations();

  if (isLoadingLocations) return <EkLoadingScreen />;
  if (isRetryingLocations) return <RetryingLocations />;
  return <LocationsScrollableList locations={locations} loadingLocationCard={false} />;
}
