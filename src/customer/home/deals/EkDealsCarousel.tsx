import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import type { Deal } from '@/features/deals/Deal';
import { LoopingSlides, ZudLoadingIndicator } from '@/ui';
import { EkDealCardCarousel } from './EkDealCardCarousel';

interface EkDealsCarouselProps {
  deals: Deal[] | null;
  refreshing: boolean;
}

export const LOADING_HEIGHT = 164;

/** The deals one after the other, over and over. */
export function EkDealsCarousel({ deals, refreshing }: EkDealsCarouselProps) {
  if (refreshing) {
    return (
      <View testID={TEST_IDS.DealsCarousel_ActivityIndicator} style={{ height: LOADING_HEIGHT }}>
        <ZudLoadingIndicator size="lg" />
      </View>
    );
  }
  return (
    <LoopingSlides
      items={deals ?? []}
      getKey={({ id }) => id}
      renderItem={(deal, isCopy) => <EkDealCardCarousel deal={deal} isReachable={!isCopy} />}
    />
  );
}
