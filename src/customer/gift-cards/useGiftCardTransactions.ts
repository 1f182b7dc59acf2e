import { EEndpointType, getTransactionFirstCredit } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';
import type { GiftCardTransaction } from './GiftCardTransaction';

export function useGiftCardTransactions(giftCardId: string | undefined) {
  const { post } = useApi(EEndpointType.User, 'gift-cards');
  const { data, loading, isError, retry } = useFetchDataByKey(giftCardId, () =>
    post<GiftCardTransaction[]>('get-gift-card-transactions', { giftCardId }),
  );
  return {
    transactions: data ?? undefined,
    transactionsLoading: loading,
    isError,
    retry,
    /** With which the card began. */
    firstCreditTransaction: data ? getTransactionFirstCredit(data) : undefined,
  };
}
