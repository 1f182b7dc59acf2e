import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { FlatList, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import type { Deal } from '@/features/deals/Deal';
import { Tab, Tabs, useGetDeviceType } from '@/ui';
import { DealsListFilters } from './DealsListFilters';
import { EkDealCard } from './EkDealCard';
import { listCategories, selectDealsListedForSite } from './selectDeals';
import { useDealLocation } from './useDealLocation';

interface EkDealsListProps {
  deals: Deal[];
  refreshControl?: ReactElement<RefreshControlProps>;
}

/** The deals of the customer's site or all of them, and of these the categories that they choose. */
export function EkDealsList({ deals, refreshControl }: EkDealsListProps) {
  const text = useConfigurableText();
  const showTabs = useBrandingContext().info?.show_all_deals_tab;
  const columns = useGetDeviceType().isTablet ? 2 : 1;
  const siteId = useDealLocation()?.external_id__c;
  const [filterByLocation, setFilterByLocation] = useState(true);
  const [selectedCategories, selectCategories] = useCategories();

  const siteDeals = siteId ? selectDealsListedForSite(deals, siteId) : [];
  const canFilterByLocation = siteDeals.length > 0;
  const offered = canFilterByLocation && filterByLocation ? siteDeals : deals;
  const categories = listCategories(offered);
  const selected = selectedCategories.filter(category => categories.includes(category));
  const shown = selected.length ? offered.filter(deal => selected.includes(deal.category__c ?? '')) : offered;

  return (
    <View testID={TEST_IDS.DealsList_View_Ancestor} style={styles.list}>
      {canFilterByLocation && showTabs && (
        <Tabs
          testID={TEST_IDS.DealsList_Tabs}
          value={filterByLocation}
          onChange={value => {
            setFilterByLocation(value);
            selectCategories([]);
          }}
        >
          <Tab
            testID={TEST_IDS.DealsList_Tab}
            value={true}
            label={text(EConfigurableText.DealsSelectedForUserTab, 'Selected For You')}
          />
          <Tab
            testID={TEST_IDS.DealsList_Tab}
            value={false}
            label={text(EConfigurableText.DealsAllDealsTab, 'All Deals')}
          />
        </Tabs>
      )}
      <View testID={TEST_IDS.DealsList_View_Ancestor2} style={styles.list}>
        <FlatList
          testID={TEST_IDS.DealsScreen_ScrollView}
          // A list can't change the number of its columns.
          key={columns}
          numColumns={columns}
          data={shown}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <View style={[styles.cell, { width: `${100 / columns}%` }]}>
              <EkDealCard deal={item} />
            </View>
          )}
          ListHeaderComponent={
            categories.length ? (
              <DealsListFilters categories={categories} selected={selected} onChange={selectCategories} />
            ) : null
          }
          refreshControl={refreshControl}
          initialNumToRender={6}
          windowSize={7}
          contentContainerStyle={styles.content}
        />
      </View>
    </View>
  );
}

/** Forgotten when the customer goes to another tab or screen of the menu, but not when they open a deal. */
function useCategories() {
  const navigation = useNavigation();
  const [categories, selectCategories] = useState<string[]>([]);
  useEffect(
    () => navigation.addListener('state', () => selectCategories(chosen => (chosen.length ? [] : chosen))),
    [navigation],
  );
  return [categories, selectCategories] as const;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: 4, paddingBottom: 8 },
  cell: { paddingHorizontal: 16, paddingVertical: 8 },
});
