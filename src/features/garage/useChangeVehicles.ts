import { type AccountContextRecord, type ApiOptions, askAfterFailure, type VehicleRecord } from '@/core';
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
      const find = async () => {
        const account = await getAccount(accountId, inNameOf);
        return isMade(account.accountVehicles.map(({ vehicle }) => vehicle)) && account;
      };
      const changed = await askAfterFailure(error, find).catch(() => {
        // Reported by the request. What went wrong first is told.
        return undefined;
      });
      if (changed) return changed;
      throw error;
    });
}
