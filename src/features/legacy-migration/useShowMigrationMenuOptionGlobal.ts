import { EAccountApproach } from '@/common';

interface MigrationCircumstances {
  accountApproach: EAccountApproach;
  isMigrationOn: boolean;
  isUserMigrated: boolean;
  isUserMigratedLoading: boolean;
  hasActiveSubscription: boolean;
}

/** Whether a plan of the earlier point-of-sale system can be brought along. Some accounts have room for one alone. */
export function useShowMigrationMenuOptionGlobal({
  accountApproach,
  isMigrationOn,
  isUserMigrated,
  isUserMigratedLoading,
  hasActiveSubscription,
}: MigrationCircumstances) {
  const isFull = hasActiveSubscription || isUserMigrated || isUserMigratedLoading;
  return isMigrationOn && !(isFull && FOR_ONE_PLAN.includes(accountApproach));
}

const FOR_ONE_PLAN = [EAccountApproach.ChargePerVehicleSingle, EAccountApproach.ChargePerUser];
