import type { WashBookBalance } from '@/attendant/routes/WashBookBalance';
import { EEndpointType } from '@/common';
import { ErrorUtility, useApi } from '@/core';

export function useWashBookBalanceAttendantApp() {
  const { post } = useApi(EEndpointType.Attendant, 'prepaid-wash-promotions');
  return {
    /** Gives nothing for a card that nobody knows. */
    fetchBalance: (code: string) =>
      ErrorUtility.watchError(() => post<WashBookBalance | null>('get-wash-book-balance', { code })),
  };
}
