import { ScrollView, View } from 'react-native';
import { DevLogger } from '@/core';
import { useFilteredDeals } from '@/customer/deals/useFilteredDeals';
import { EkDealsCarousel } from '@/customer/home/deals/EkDealsCarousel';
import { useRefreshEffect } from '@/ui';
import { WidgetDealCard } from './WidgetDealCard';
import type { WidgetDealsConfig } from './WidgetPageConfig';

export function WidgetDeals({ configuration }: { configuration: WidgetDealsConfig }) {
  const { mode, filterByLocation = true, screenFilter, limit = 0 } = configuration;
  const { deals, loadingDeals, refreshDeals } = useFilteredDeals({ filterByLocation, screen: screenFilter });
  useRefreshEffect(refreshDeals);
  const shown = limit > 0 ? deals?.slice(0, limit) : deals;

  switch (mode) {
    case 'CAROUSEL':
      return (
        <View style={{ minHeight: 80 }}>
          <EkDealsCarousel deals={shown ?? null} refreshing={!shown || loadingDeals} />
        </View>
      );
    case 'VERTICAL':
      return shown?.map(deal => <WidgetDealCard key={deal.id} deal={deal} />);
    case 'HORIZONTAL':
      return (
        <ScrollView horizontal>
          {shown?.map(deal => (
            <WidgetDealCard key={deal.id} deal={deal} isHorizontal />
          ))}
        </ScrollView>
      );
    default:
      DevLogger.warn(`The deal widget mode provided is not supported. Mode provided: ${mode}`);
      return null;
  }
}
