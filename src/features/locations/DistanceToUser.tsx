import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS } from '@/core';
import { ZudPillWithText, ZudText } from '@/ui';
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
    return <ZudPillWithText colorType="accent" shade="dark" size="sm" rounded text="You're here!" />;
  }
  return (
    <ZudText.BodySm color="grayDark" fontWeight="bold" maxFontSizeMultiplier={1.5}>
      {getDisplayDistance(location.distanceToUser)}
    </ZudText.BodySm>
  );
}
