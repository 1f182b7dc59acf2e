import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { EBrandingImage } from '@/common';
import { EkLoadingScreen, TEST_IDS } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkRefreshControl, EmptyViewPlaceholder, useGetDeviceType, useOneAtATime } from '@/ui';
import { useGames } from './GamesContext';

interface GamesListProps<Game> {
  games?: Game[];
  getKey: (game: Game) => string | number;
  /** Gets the width that there is for a tile, in points. */
  renderTile: (game: Game, width: number, index: number) => ReactElement;
}

export function GamesList<Game>({ games, getKey, renderTile }: GamesListProps<Game>) {
  const { areGamesMissing, fetchAllGames } = useGames();
  const { width, isTablet } = useGetDeviceType();
  const columns = isTablet ? 2 : 1;
  const tileWidth = (width - MARGIN) / columns - MARGIN;
  const pull = useOneAtATime();

  if (!games) {
    return areGamesMissing ? (
      <SomethingWentWrongScreen retry={fetchAllGames} />
    ) : (
      <EkLoadingScreen testID={TEST_IDS.GamesList_EkLoadingScreen} />
    );
  }
  return (
    <FlatList
      // A list can't change the number of its columns.
      key={columns}
      numColumns={columns}
      data={games}
      keyExtractor={game => String(getKey(game))}
      renderItem={({ item, index }) => renderTile(item, tileWidth, index)}
      columnWrapperStyle={columns > 1 && styles.row}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        <EmptyViewPlaceholder
          testID={TEST_IDS.GamesList_EmptyViewPlaceholder}
          brandImage={EBrandingImage.Generic}
          title="Looks like no games have been added yet!"
        />
      }
      refreshControl={
        <EkRefreshControl
          testID={TEST_IDS.GamesList_EkRefreshControl}
          refreshing={pull.isBusy}
          onRefresh={() => pull.run(fetchAllGames)}
        />
      }
    />
  );
}

const MARGIN = 32;

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: MARGIN, gap: MARGIN },
  row: { gap: MARGIN, alignItems: 'flex-start' },
});
