import { ZudLoadingIndicator } from '@/ui';
import { useLocationContext } from './LocationContext';
import { LocationsScrollableList, type LocationsScrollableListProps } from './LocationsScrollableList';
import { useRefreshLocations } from './useRefreshLocations';
import { type SortAndTakeOptions, useSortAndTakeLocations } from './useSortAndTakeLocations';

type LocationsScrollableListWrapperProps = SortAndTakeOptions &
  Omit<LocationsScrollableListProps, 'locations' | 'loadingLocationCard'>;

/** The list of the operator's sites. */
export function LocationsScrollableListWrapper({
  take,
  sortMode,
  customLocations,
  ...list
}: LocationsScrollableListWrapperProps) {
  const { isCalculatingDistanceToUser } = useLocationContext();
  const { loadingLocations } = useRefreshLocations();
  const locations = useSortAndTakeLocations({ take, sortMode, customLocations });

  if (!locations.length && loadingLocations) return <ZudLoadingIndicator />;
  return <LocationsScrollableList {...list} locations={locations} loadingLocationCard={isCalculatingDistanceToUser} />;
}
