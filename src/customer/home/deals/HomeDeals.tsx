import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useFilteredDeals } from '@/customer/deals/useFilteredDeals';
import { ENavigationSpeed, useRefreshOnFocus } from '@/customer/home/useRefreshOnFocus';
import { useRefreshEffect } from '@/ui';
import { EkDealsCarousel, LOADING_HEIGHT } from './EkDealsCarousel';

/** What is on offer at the customer's site, each time they come home. */
export function HomeDeals({ isRefreshing }: { isRefreshing: boolean }) {
  const { deals, loadingDeals, refreshDeals } = useFilteredDeals({ screen: 'Home' });

  const refresh = () => {
    refreshDeals().catch(() => {
      // Reported. The deals of before stay.
    });
  };
  useRefreshEffect(refresh);
  const isStale = useRefreshOnFocus(() => !loadingDeals && refresh(), ENavigationSpeed.quick);
  const isFocused = useIsFocused();

  return (
    <View
      testID={TEST_IDS.HomeScreen_View_DealsContainer}
      role="group"
      accessibilityLabel="Deals Carousel Container"
      style={{ minHeight: 80 }}
    >
      {isStale && !isFocused ? (
        // A spinner that nobody sees would keep the device busy.
        <View style={{ height: LOADING_HEIGHT }} />
      ) : (
        <EkDealsCarousel deals={deals ?? null} refreshing={(!deals && loadingDeals) || isRefreshing || isStale} />
      )}
    </View>
  );
}
