import { EEndpointType } from '@/common';
import { ErrorUtility, useApi } from '@/core';
import type { WashBookBalance } from './WashBookBalance';

export function useWashBookBalanceAttendantApp() {
  const { post } = useApi(EEndpointType.Attendant, 'prepaid-wash-promotions');
  return {
    /** Gives nothing for a card that nobody knows. */
    fetchBalance: (code: string) =>
      ErrorUtility.watchError(() => post<WashBookBalance | null>('get-wash-book-balance', { code })),
  };
}
