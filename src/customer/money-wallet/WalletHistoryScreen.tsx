import { EkLoadingScreen, useFetchData } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { ZudFlatList, ZudNoItemsPlaceholder } from '@/ui';
import { WalletHistoryListItem } from './WalletHistoryListItem';

export function WalletHistoryScreen() {
  const { getWalletTransactionHistory, walletDynamicText } = useWalletContext();
  const { data, loading, retry } = useFetchData(getWalletTransactionHistory);

  if (loading) return <EkLoadingScreen />;
  if (!data) return <SomethingWentWrongScreen retry={() => retry()} />;
  if (!data.length) {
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
