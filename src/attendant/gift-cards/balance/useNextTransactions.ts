import { useNavigation } from '@react-navigation/native';
import { useGiftCardApi } from '@/features/checkout/adjustments/useGiftCardApi';
import { useGiftCardBalanceCheckContext } from '@/features/gift-cards/balance/GiftCardBalanceCheckContext';
import type { GiftCardBalanceTransaction } from '@/features/gift-cards/balance/useGiftCardBalanceCheckState';
import { useOneAtATime } from '@/ui';

export const FIRST_PAGE = { count: 10 };

/** Loads the next page of a card's history. */
export function useNextTransactions() {
  const { getTransactionHistoryWithPaging } = useGiftCardApi();
  const { balanceData, transactions, ...held } = useGiftCardBalanceCheckContext();
  const { isFocused } = useNavigation();
  const { isBusy, run } = useOneAtATime();

  const loadNext = async () => {
    const last = transactions.at(-1);
    if (!balanceData || !last) return;
    const page = await getTransactionHistoryWithPaging<GiftCardBalanceTransaction>(balanceData.giftCardCode, {
      ...FIRST_PAGE,
      starting_after: last.id,
    });
    // Another card may be looked up by now.
    if (!page || !isFocused()) return;
    held.appendTransactions(page.transactions);
    held.setHasMoreTransactions(page.hasMore);
  };

  return {
    isLoading: isBusy,
    loadMore: () =>
      run(loadNext).catch(() => {
        // Reported by the request. The button stays.
      }),
  };
}
