import { useState } from 'react';
import type { EGiftCardTransactionTypeId, EGiftCardTypeId } from '@/common';

/** A gift card as the server finds it by its code. */
export interface GiftCardBalanceData {
  giftCardCode: string;
  giftCardType: EGiftCardTypeId;
  originalBalanceInCents?: number | null;
  redeemedToDateInCents: number;
  currentBalanceInCents: number;
}

/** One change of its balance. */
export interface GiftCardBalanceTransaction {
  /** The next page starts after it. */
  id: string;
  date: string;
  type: string;
  /** Below 0 for money that left the card. */
  amountInCents: number;
  transactionTypeId: EGiftCardTransactionTypeId;
}

/** The card that was looked up last, and the pages of its history that are loaded. */
export function useGiftCardBalanceCheckState() {
  const [balanceData, setBalanceData] = useState<GiftCardBalanceData>();
  const [transactions, setTransactions] = useState<GiftCardBalanceTransaction[]>([]);
  const [hasMoreTransactions, setHasMoreTransactions] = useState(false);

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
