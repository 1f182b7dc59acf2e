import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS } from '@/core';
import { ZudPill, ZudText } from '@/ui';
import { getDisplayDistance } from './getDisplayDistance';
import { LocationsService } from './LocationsService';
import type { SiteWithDistance } from './Site';
import { useCanUseComingSoonLocations } from './useCanUseComingSoonLocations';

type DistanceToUserProps = { location: SiteWithDistance; isLoading?: boolean };

export function DistanceToUser({ location, isLoading = false }: DistanceToUserProps) {
  const canUseComingSoonLocations = useCanUseComingSoonLocations();

  if (isLoading) {
    return (
      <ActivityIndicator testID={TEST_IDS.LocationCard_ActivityIndicator} accessibilityLabel="Loading" size={11} />
    );
  }
  if (location.distanceToUser === undefined) return null;
  if (LocationsService.isActiveLocationInRadius(location, canUseComingSoonLocations)) {
    return (
      <ZudPill colorType="accent" shade="dark" size="sm" rounded>
        <ZudText.BodyXsm color="white">You're here!</ZudText.BodyXsm>
      </ZudPill>
    );
  }
  return (
    <ZudText.BodySm color="grayDark" fontWeight="bold">
      {getDisplayDistance(location.distanceToUser)}
    </ZudText.BodySm>
  );
}
