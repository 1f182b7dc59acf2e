import { ZudLoadingIndicator } from '@/ui';
import { useLocationContext } from './LocationContext';
import { LocationsScrollableList, type LocationsScrollableListProps } from './LocationsScrollableList';
import { RetryingLocations } from './RetryingLocations';
import { useRefreshLocations } from './useRefreshLocations';
import { type SortAndTakeOptions, useSortAndTakeLocations } from './useSortAndTakeLocations';

type LocationsScrollableListWrapperProps = SortAndTakeOptions &
  Omit<LocationsScrollableListProps, 'locations' | 'loadingLocationCard' | 'placeholder'>;

/** The list of the operator's sites. */
export function LocationsScrollableListWrapper({
  take,
  sortMode,
  customLocations,
  ...list
}: LocationsScrollableListWrapperProps) {
  const { isCalculatingDistanceToUser, isRetryingLocations } = useLocationContext();
  const { loadingLocations } = useRefreshLocations();
  const locations = useSortAndTakeLocations({ take, sortMode, customLocations });

  return (
    <LocationsScrollableList
      {...list}
      locations={locations}
      loadingLocationCard={isCalculatingDistanceToUser}
      placeholder={loadingLocations ? <ZudLoadingIndicator /> : isRetryingLocations ? <RetryingLocations /> : undefined}
    />
  );
}
