import type { EGiftCardTransactionTypeId, EGiftCardTypeId } from '@/common';
import { useOwnedState } from '@/core';

/** A gift card as the server finds it by its code. */
export interface GiftCardBalanceData {
  giftCardCode: string;
  giftCardType: EGiftCardTypeId;
  originalBalanceInCents?: number | null;
  redeemedToDateInCents: number;
  currentBalanceInCents: number;
}

/** One change of a card's balance. */
export interface GiftCardBalanceTransaction {
  /** The next page starts after this id. */
  id: string;
  date: string;
  type: string;
  /** Below 0 for money that left the card. */
  amountInCents: number;
  transactionTypeId: EGiftCardTransactionTypeId;
}

/** The card that was looked up last, and the pages of its history that are loaded. With another `sale` there are none. */
export function useGiftCardBalanceCheckState(sale?: unknown) {
  const [balanceData, setBalanceData] = useOwnedState<GiftCardBalanceData | undefined>(sale, undefined);
  const [transactions, setTransactions] = useOwnedState<GiftCardBalanceTransaction[]>(sale, []);
  const [hasMoreTransactions, setHasMoreTransactions] = useOwnedState(sale, false);

  return {
    balanceData,
    setBalanceData,
    clearBalanceData() {
      setBalanceData(undefined);
      setTransactions([]);
      setHasMoreTransactions(false);
    },
    transactions,
    setTransactions,
    appendTransactions: (page: GiftCardBalanceTransaction[]) => setTransactions(loaded => [...loaded, ...page]),
    hasMoreTransactions,
    setHasMoreTransactions,
  };
}
