import type { Key, ReactElement } from 'react';
import { FlatList, type RefreshControlProps } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkSeparator } from '@/ui/layout/EkSeparator';

type EkListProps<Item> = {
  items?: Item[];
  keyExtractor: (item: Item) => Key;
  children: (item: Item, index: number) => ReactElement | null;
  separator?: ReactElement;
  /** Shown when there are no items. */
  placeholder?: ReactElement;
  refreshControl?: ReactElement<RefreshControlProps>;
  testID?: string;
};

export function EkList<Item>({
  items = [],
  keyExtractor,
  children: renderEntry,
  separator = SEPARATOR,
  placeholder,
  refreshControl,
  testID = TEST_IDS.EkList_ListProps_Scrollview,
}: EkListProps<Item>) {
  return (
    <FlatList
      testID={testID}
      data={items}
      keyExtractor={item => String(keyExtractor(item))}
      renderItem={({ item, index }) => renderEntry(item, index)}
      ItemSeparatorComponent={() => separator}
      ListEmptyComponent={placeholder}
      refreshControl={refreshControl}
    />
  );
}

const SEPARATOR = <EkSeparator testID={TEST_IDS.EkList_EkSeparator} />;
