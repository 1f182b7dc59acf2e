import { calculateIsActiveSubscription, EAccountApproach } from '@/common';
import type { AccountVehicle } from '@/core';
import type { createAccountApproachExecutor } from '@/features/accounts/createAccountApproachExecutor';

interface AccountMembership {
  executeApproach: ReturnType<typeof createAccountApproachExecutor>;
  /** Whether the selected user or vehicle has a membership. */
  selectedIsMember: boolean;
  accountVehicles: AccountVehicle[];
  isFleetPayPerWash: boolean;
}

/** Whether anybody washes with a membership of the account. */
export function useAccountHasMembershipGlobal({
  executeApproach,
  selectedIsMember,
  accountVehicles,
  isFleetPayPerWash,
}: AccountMembership): boolean {
  return !!executeApproach(
    {
      chargePerUser: () => selectedIsMember,
      chargePerVehicleSingle: EAccountApproach.ChargePerUser,
      chargePerVehicleMulti: () =>
        accountVehicles.some(
          ({ subscription, tempPriceId, vehicle }) =>
            calculateIsActiveSubscription(subscription) && (tempPriceId ?? vehicle.price_id) != null,
        ),
      chargePerWash: () => !isFleetPayPerWash && selectedIsMember,
    },
    { value: false },
  );
}
