import type { AccountUser, AccountVehicle } from '@/core';

interface Member {
  currentUser: AccountUser | undefined;
  /** Whether the membership is the selected vehicle's. */
  isChargePerVehicle: boolean;
  selectedVehicle: AccountVehicle | undefined;
}

/** The price that the member has now, and the one of the next period, which a change of plan has set. */
export function getMemberPriceIds({ currentUser, isChargePerVehicle, selectedVehicle }: Member) {
  if (!currentUser) return { memberPriceId: null, memberDatabasePriceId: null };

  const memberDatabasePriceId = isChargePerVehicle
    ? selectedVehicle?.vehicle.price_id
    : currentUser.mobileUserAccount.price_id;
  const { tempPriceId } = (isChargePerVehicle ? selectedVehicle : currentUser) ?? {};
  return { memberPriceId: tempPriceId ?? memberDatabasePriceId, memberDatabasePriceId };
}
