import { EAccountApproach } from '@/common';
import type { createAccountApproachExecutor } from '@/features/accounts/createAccountApproachExecutor';

interface MembershipChange {
  executeApproach: ReturnType<typeof createAccountApproachExecutor>;
  /** The selected one. */
  vehicleId: number | null | undefined;
  ofAccount: () => Promise<unknown>;
  ofVehicle: (vehicleId: number) => Promise<unknown>;
}

/** Sends a change to where the account's way of charging keeps the membership. */
export function changeMembership({ executeApproach, vehicleId, ofAccount, ofVehicle }: MembershipChange) {
  return executeApproach({
    chargePerUser: ofAccount,
    chargePerWash: EAccountApproach.ChargePerUser,
    chargePerVehicleMulti: async () => {
      if (!vehicleId) throw new Error('No vehicle is selected whose membership could be changed.');
      return ofVehicle(vehicleId);
    },
    chargePerVehicleSingle: EAccountApproach.ChargePerVehicleMulti,
  });
}
