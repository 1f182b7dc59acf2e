import { ScrollView, View } from 'react-native';
import { DevLogger } from '@/core';
import { useFilteredDeals } from '@/customer/deals/useFilteredDeals';
import { EkDealsCarousel } from '@/customer/home/deals/EkDealsCarousel';
import { EkText, useRefreshEffect, ZudButton, ZudContainer } from '@/ui';
import { WidgetDealCard } from './WidgetDealCard';
import type { WidgetDealsConfig } from './WidgetPageConfig';

export function WidgetDeals({ configuration }: { configuration: WidgetDealsConfig }) {
  const { mode, filterByLocation = true, screenFilter, limit = 0 } = configuration;
  const { deals, loadingDeals, areDealsMissing, refreshDeals } = useFilteredDeals({
    filterByLocation,
    screen: screenFilter,
  });
  const refresh = () =>
    refreshDeals().catch(() => {
      // Reported. The deals of before stay.
    });
  useRefreshEffect(refresh);
  const shown = limit > 0 ? deals?.slice(0, limit) : deals;

  if (areDealsMissing) return <DealsMissing retry={refresh} />;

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

function DealsMissing({ retry }: { retry: () => void }) {
  return (
    <ZudContainer alignItems="center" gap={2} padding={4}>
      <EkText size={14}>The deals could not be loaded.</EkText>
      <ZudButton size="sm" label="Try again" onPress={retry} />
    </ZudContainer>
  );
}
