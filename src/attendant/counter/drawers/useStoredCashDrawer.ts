import { SECURE_STORE_KEYS, SecureStoreService, useFetchData } from '@/core';
import { useGetCashDrawersAtLocation } from './useGetCashDrawersAtLocation';

/** The drawer that this tablet uses unless another one is picked. */
export function useStoredCashDrawer() {
  const { cashDrawers, loading, retry } = useGetCashDrawersAtLocation();
  const stored = useFetchData(readStoredId, { followsAccount: false });
  const storedCashDrawerId = stored.data ?? undefined;

  return {
    storedCashDrawerId,
    /** Missing at sites where it isn't in use. */
    storedCashDrawer: cashDrawers?.find(({ id }) => id === storedCashDrawerId),
    isLoading: stored.loading || loading,
    async setStoredCashDrawerId(id: number) {
      await SecureStoreService.setItemAsync(SECURE_STORE_KEYS.STORED_CASH_DRAWER, String(id));
      stored.setData(id);
      await retry();
    },
    refresh: retry,
  };
}

async function readStoredId() {
  const text = await SecureStoreService.getItemAsync(SECURE_STORE_KEYS.STORED_CASH_DRAWER);
  return Number.parseInt(text ?? '', 10) || undefined;
}
