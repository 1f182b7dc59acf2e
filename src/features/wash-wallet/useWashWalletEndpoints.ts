import { useWashWalletApi } from '@/core';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** The washes of one type that a customer has yet to redeem. */
export interface WashBalance {
  washTypeId: string;
  washTypeName: string;
  washTypeImageUrl?: string | null;
  count: number;
  countExpiringSoon: number;
}

/** A wash that a customer has yet to redeem: one bought away from the site, or one stored for them. */
export interface WalletWash {
  remoteWashId?: number | null;
  storedWashId?: number | null;
  /** The external id of the wash type. */
  washTypeId: string;
  washTypeName: string;
  addOns?: AddOn[] | null;
  created: string;
  expiration_date?: string | null;
  /** The external id of the site where a remote wash was bought. */
  locationId?: string | null;
  vehicleId?: number | null;
  subscriptionId?: string | null;
}

export function useWashWalletEndpoints() {
  const { get, post } = useWashWalletApi();

  return {
    async getBalanceByWashType() {
      const balances = await get<WashBalance[]>('get-balance-by-wash-type');
      // Counts may come as texts, which would add up to "021".
      return balances.map(({ count, countExpiringSoon, ...balance }) => ({
        ...balance,
        count: Number(count),
        countExpiringSoon: Number(countExpiringSoon),
      }));
    },
    getWalletWashesByWashType: async (washTypeId?: string | null) =>
      washTypeId ? post<WalletWash[]>('get-washes-by-wash-type', { washTypeId }) : [],
  };
}
