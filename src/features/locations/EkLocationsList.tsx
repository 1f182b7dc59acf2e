import { Fragment } from 'react';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui';
import { useLocationContext } from './LocationContext';
import { NoLocationsMock } from './NoLocationsMock';
import { RetryingLocations } from './RetryingLocations';
import type { SiteWithDistance } from './Site';
import { useRefreshLocations } from './useRefreshLocations';
import { useRenderLocation } from './useRenderLocation';
import { type SortAndTakeOptions, useSortAndTakeLocations } from './useSortAndTakeLocations';

type EkLocationsListProps = Omit<SortAndTakeOptions, 'customLocations'> & {
  onLocationPress?: (location: SiteWithDistance) => unknown;
};

/** A few sites as part of a page, which scrolls. */
export function EkLocationsList({ onLocationPress, ...options }: EkLocationsListProps) {
  const { isCalculatingDistanceToUser, isRetryingLocations } = useLocationContext();
  const { refreshing, loadingLocations } = useRefreshLocations();
  const locations = useSortAndTakeLocations(options);
  const renderLocation = useRenderLocation({ onLocationPress });

  if (loadingLocations && !refreshing) {
    return (
      <ActivityIndicator
        testID={TEST_IDS.LocationsList_ActivityIndicator}
        accessibilityLabel="Loading"
        style={{ marginTop: 30 }}
      />
    );
  }
  if (!locations.length) return isRetryingLocations ? <RetryingLocations /> : <NoLocationsMock />;
  return (
    <ZudContainer testID={TEST_IDS.LocationsWithDetails_ListSection} gap={4}>
      {locations.map(location => (
        <Fragment key={location.id}>{renderLocation(location, isCalculatingDistanceToUser)}</Fragment>
      ))}
    </ZudContainer>
  );
}
