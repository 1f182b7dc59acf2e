import type { WalletTransaction } from '@/features/wallet/WalletTransaction';
import { ZudListItemCard } from '@/ui';
import { useWalletHistory } from './useWalletHistory';

export function WalletHistoryListItem({ item }: { item: WalletTransaction }) {
  const row = useWalletHistory(item);
  return (
    <ZudListItemCard
      iconName={row.transactionIcon}
      leftLabel={row.itemLabel}
      bottomLeftLabel={row.itemDate}
      rightLabel={row.transactionAmountLabel}
      rightLabelColor={row.transactionColor}
      bottomRightLabel={row.endingBalanceLabel}
    />
  );
}
