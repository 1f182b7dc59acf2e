import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui';
import type { SiteWithDistance } from './Site';
import { MemoizedZudLocationCard } from './ZudLocationCard';

type RenderLocationOptions = {
  onLocationPress?: (location: SiteWithDistance) => unknown;
  selectedLocationId?: number;
};

/** Gives the function that draws the row of a site. */
export function useRenderLocation({ onLocationPress, selectedLocationId }: RenderLocationOptions) {
  'use memo';
  return (location: SiteWithDistance, isLoading: boolean) => (
    <ZudContainer testID={TEST_IDS.LocationsWithDetials_View_Ancestor}>
      <MemoizedZudLocationCard
        location={location}
        isLoadingLocation={isLoading}
        isSelected={location.id === selectedLocationId}
        showRightArrow={onLocationPress !== undefined}
        onCardPress={onLocationPress}
      />
    </ZudContainer>
  );
}
