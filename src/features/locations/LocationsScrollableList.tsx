import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type RefreshControlProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { PageWithSlides } from '@/ui';
import { NoLocationsMock } from './NoLocationsMock';
import type { SiteWithDistance } from './Site';
import { useRenderLocation } from './useRenderLocation';

export type LocationsScrollableListProps = {
  locations: SiteWithDistance[];
  /** Whether the distances are still to come. */
  loadingLocationCard: boolean;
  onLocationPress?: (location: SiteWithDistance) => unknown;
  /** Marked in the list, which scrolls to it. */
  selectedLocation?: SiteWithDistance;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Spans the list's full width, can have slides in it, and is there without any site too. */
  listHeaderComponent?: ReactElement;
  /** Stands in place of the sites while there are none. */
  placeholder?: ReactElement;
  flatListStyle?: StyleProp<ViewStyle>;
};

export function LocationsScrollableList({
  locations,
  loadingLocationCard,
  onLocationPress,
  selectedLocation,
  refreshControl,
  listHeaderComponent,
  placeholder = NO_SITES,
  flatListStyle,
}: LocationsScrollableListProps) {
  const list = useRef<FlatList<SiteWithDistance>>(null);
  const [failure, setFailure] = useState<object>();
  const renderLocation = useRenderLocation({ onLocationPress, selectedLocationId: selectedLocation?.id });

  const scrollToSelection = useEffectEvent(() => {
    const index = locations.findIndex(({ id }) => id === selectedLocation?.id);
    if (index >= 0) list.current?.scrollToIndex({ index, viewOffset: GAP });
  });
  useEffect(() => {
    if (selectedLocation) scrollToSelection();
  }, [selectedLocation]);
  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(() => scrollToSelection(), RETRY_MS);
    return () => clearTimeout(timer);
  }, [failure]);

  if (!locations.length && !listHeaderComponent) return placeholder;
  const isLong = locations.length >= LONG_LIST;
  return (
    <FlatList
      ref={list}
      testID={TEST_IDS.LocationsList_LocationsWithDetails_ChildOf}
      accessibilityLabel="Locations list scrollable"
      data={locations}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderLocation(item, loadingLocationCard)}
      extraData={renderLocation}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={listHeaderComponent}
      ListHeaderComponentStyle={{ marginTop: -GAP, marginHorizontal: -GAP, marginBottom: GAP }}
      renderScrollComponent={listHeaderComponent && (page => <PageWithSlides {...page} />)}
      ListEmptyComponent={placeholder}
      refreshControl={refreshControl}
      // There can be a search field above it.
      keyboardShouldPersistTaps="handled"
      initialNumToRender={isLong ? FIRST_ROWS : locations.length}
      disableVirtualization={!isLong}
      // Each new position draws all rows again that are there, in sight or not.
      windowSize={isLong ? 5 : undefined}
      // Rows differ in height. Those that weren't drawn yet are found by coming near them first.
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        setFailure({});
      }}
      // Without a card to go to, the keyboard scrolls the list itself.
      tabIndex={onLocationPress ? undefined : 0}
      style={flatListStyle}
      contentContainerStyle={{ padding: GAP }}
    />
  );
}

const NO_SITES = <NoLocationsMock />;

const LONG_LIST = 50;
const FIRST_ROWS = 5;
const RETRY_MS = 100;

const GAP = 16;

const Separator = () => <View style={{ height: GAP }} />;
