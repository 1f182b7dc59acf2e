import type { AccountContextRecord, ApiOptions, VehicleRecord } from '@/core';
import { useAccountChangeApi } from '@/features/memberships/useAccountChangeApi';

/**
 * Gives the step that sends a change of an account's vehicles. After a failure the account tells whether it was made all
 * the same, and only its answer lost.
 */
export function useChangeVehicles() {
  const { getAccount } = useAccountChangeApi();

  return (
    accountId: string,
    send: () => Promise<AccountContextRecord>,
    isMade: (vehicles: VehicleRecord[]) => boolean,
    inNameOf?: ApiOptions,
  ) =>
    send().catch(async (error: unknown) => {
      const account = await getAccount(accountId, inNameOf).catch(() => {
        // Reported by the request. What went wrong first is told.
        return undefined;
      });
      if (account && isMade(account.accountVehicles.map(({ vehicle }) => vehicle))) return account;
      throw error;
    });
}
