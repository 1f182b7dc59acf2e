import type { AccountData } from '@/features/accounts/getAccountData';

/** A fleet's vehicles are managed by the fleet. */
export function useHasManageGaragePermissionsGlobal({
  isFleet,
  isPrimaryAccountHolder,
  isFleetPayPerWash,
}: Pick<AccountData, 'isFleet' | 'isPrimaryAccountHolder' | 'isFleetPayPerWash'>) {
  return !isFleet && (isPrimaryAccountHolder || isFleetPayPerWash);
}
