import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EkLoadingScreen } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkRefreshControl, EkSeparator, EkText } from '@/ui';
import { useTabRefresh } from './useTabRefresh';

interface RewardsListProps<Item> {
  /** None until a load has succeeded. */
  items: Item[] | null | undefined;
  load: () => Promise<unknown>;
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement;
  placeholder?: ReactElement;
  testID?: string;
}

/** What the rewards club knows of a card, always loaded anew. */
export function RewardsList<Item>({
  items,
  load,
  keyExtractor,
  renderItem,
  header,
  placeholder,
  testID,
}: RewardsListProps<Item>) {
  const { isRefreshing, isPulled, pull, retry } = useTabRefresh(load);
  if (!items) return isRefreshing ? <EkLoadingScreen /> : <SomethingWentWrongScreen retry={retry} />;

  return (
    <FlatList
      testID={testID}
      data={items}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => renderItem(item)}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <>
          {isRefreshing && !isPulled && (
            <ActivityIndicator accessibilityLabel="Loading" size="small" style={styles.spinner} />
          )}
          {header}
        </>
      }
      ListEmptyComponent={placeholder}
      refreshControl={<EkRefreshControl refreshing={isPulled} onRefresh={pull} />}
      contentContainerStyle={styles.list}
    />
  );
}

const Separator = () => <EkSeparator style={styles.separator} />;

interface RewardsRowProps {
  left: ReactNode;
  title: string;
  description?: string;
  /** In bold. */
  amount: string;
  amountTestID?: string;
}

export function RewardsRow({ left, title, description, amount, amountTestID }: RewardsRowProps) {
  return (
    <View style={styles.row}>
      {left}
      <View style={styles.texts}>
        <EkText size={16} numberOfLines={2}>
          {title}
        </EkText>
        {!!description && <EkText size={14}>{description}</EkText>}
      </View>
      <EkText.Bold testID={amountTestID}>{amount}</EkText.Bold>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 700, alignSelf: 'center', flexGrow: 1 },
  spinner: { padding: 8 },
  separator: { height: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  texts: { flex: 1 },
});
