import { EkLoadingScreen, useFetchData } from '@/core';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { ZudFlatList, ZudNoItemsPlaceholder } from '@/ui';
import { WalletHistoryListItem } from './WalletHistoryListItem';

export function WalletHistoryScreen() {
  const { getWalletTransactionHistory, walletDynamicText } = useWalletContext();
  const { data, loading } = useFetchData(getWalletTransactionHistory);

  if (loading) return <EkLoadingScreen />;
  if (!data?.length) {
    return (
      <ZudNoItemsPlaceholder
        iconName="receipt"
        title={walletDynamicText.WALLET_HISTORY_NO_HISTORY_HEADER}
        body={walletDynamicText.WALLET_HISTORY_NO_HISTORY_TEXT}
      />
    );
  }
  return (
    <ZudFlatList
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <WalletHistoryListItem item={item} />}
      contentContainerProps={{ padding: 4, gap: 3 }}
    />
  );
}
