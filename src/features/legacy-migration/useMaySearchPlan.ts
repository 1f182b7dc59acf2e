import { useBrandingContext } from '@/core';
import { EMigrationSearchOptions } from './EMigrationSearchOptions';

/** Whether customers can look for an earlier plan themselves. Staff find it by its holder, too. */
export function useMaySearchPlan() {
  const offered = useBrandingContext().info?.pos_migration_search_options;
  return [EMigrationSearchOptions.LicensePlate, EMigrationSearchOptions.RFID].some(option => offered?.includes(option));
}
