import { useMemo } from 'react';
import type { AccountContextRecord, MobileUser } from '@/core';
import { type AccountData, getAccountData } from './getAccountData';

/** Stands for the data while no account is loaded. */
export const NO_VALUE = 'NO_VALUE';

export function useAccountDataGlobal(
  accountContext?: AccountContextRecord | null,
  currentMobileUser?: MobileUser | null,
  selectedVehicleId?: number | null,
): AccountData | typeof NO_VALUE {
  // Effects depend on what it holds.
  return useMemo(
    () =>
      accountContext?.account
        ? getAccountData(accountContext, currentMobileUser ?? undefined, selectedVehicleId)
        : NO_VALUE,
    [accountContext, currentMobileUser, selectedVehicleId],
  );
}
