import { EAccountApproach } from '@/common';
import type { AccountContextRecord, StripeSubscription } from '@/core';

/** What a vehicle, or an account that is charged as a whole, is a member of. */
export interface HeldPlan {
  subscription?: StripeSubscription | null;
  /** After the next billing, where a change lies ahead. */
  priceId?: number | null;
}

/** The membership with this id, whether a vehicle's or the account's own. */
export function findSubscription({ subscription, accountVehicles }: AccountContextRecord, id: string) {
  return [subscription, ...accountVehicles.map(vehicle => vehicle.subscription)].find(held => held?.id === id);
}

/** That of the whole account where no vehicle is named, or none has a plan of its own. */
export function getPlan(account: AccountContextRecord, vehicleId?: number): HeldPlan {
  const approach = account.account.account_approach__c;
  const isPerVehicle =
    approach === EAccountApproach.ChargePerVehicleMulti || approach === EAccountApproach.ChargePerVehicleSingle;
  if (vehicleId === undefined || !isPerVehicle) {
    return { subscription: account.subscription, priceId: account.userPrimary?.mobileUserAccount.price_id };
  }
  const held = account.accountVehicles.find(vehicle => vehicle.vehicleId === vehicleId);
  // One plan for a single vehicle is the account's.
  const isOfAccount = approach === EAccountApproach.ChargePerVehicleSingle;
  return { subscription: (isOfAccount ? account : held)?.subscription, priceId: held?.vehicle.price_id };
}
