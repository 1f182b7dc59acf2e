import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useOnChange, useZudTheme } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkRefreshControl, EmptyViewPlaceholder, useOneAtATime, ZudLoadingIndicator } from '@/ui';
import { EkDealsList } from './EkDealsList';
import { useFilteredDeals } from './useFilteredDeals';

/** The deals of all sites, to choose from. */
export function DealsScreen() {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const isFocused = useIsFocused();
  const { deals, loadingDeals, areDealsMissing, refreshDeals } = useFilteredDeals({
    screen: 'Deals',
    filterByLocation: false,
  });

  const refresh = () =>
    refreshDeals().catch(() => {
      // Reported, and the deals of before stay.
    });
  const pull = useOneAtATime();
  const refreshControl = (
    <EkRefreshControl
      testID={TEST_IDS.DealsScreen_EkRefreshControl}
      refreshing={pull.isBusy}
      onRefresh={() => pull.run(refresh)}
    />
  );

  useOnChange(() => {
    if (isFocused && !loadingDeals) refresh();
  }, [isFocused]);

  if (areDealsMissing) return <SomethingWentWrongScreen retry={refresh} />;
  if (!deals) {
    return (
      <View testID={TEST_IDS.DealsScreen_ActivityIndicator} style={styles.screen}>
        <ZudLoadingIndicator size="lg" />
      </View>
    );
  }
  const surface = { backgroundColor: colors.surface };
  if (!deals.length) {
    return (
      <ScrollView refreshControl={refreshControl} style={surface} contentContainerStyle={styles.placeholder}>
        <EmptyViewPlaceholder
          testID={TEST_IDS.DealsScreen_EmptyViewPlaceholder}
          brandImage={EBrandingImage.DealScreenNoDealsAvailable}
          title={text(
            EConfigurableText.DealsNoDealsAvailableMessage,
            'There are currently no deals available. Check back soon!',
          )}
        />
      </ScrollView>
    );
  }
  return (
    <View testID={TEST_IDS.DealsScreen_EkDealsList} style={[styles.screen, surface]}>
      <EkDealsList deals={deals} refreshControl={refreshControl} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, placeholder: { flexGrow: 1 } });
