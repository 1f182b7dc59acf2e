import type { AccountContextRecord, StripeSubscription } from '@/core';

/** Puts a membership where it stands in the account: with the account itself, or with a vehicle. */
export function replaceSubscription(
  { subscription, accountVehicles }: AccountContextRecord,
  changed: StripeSubscription,
): Pick<AccountContextRecord, 'subscription' | 'accountVehicles'> {
  const isChanged = (held: StripeSubscription | null | undefined) => held?.id === changed.id;
  return {
    subscription: isChanged(subscription) ? changed : subscription,
    accountVehicles: accountVehicles.map(vehicle =>
      isChanged(vehicle.subscription) ? { ...vehicle, subscription: changed } : vehicle,
    ),
  };
}
