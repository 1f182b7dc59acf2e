import { useContext } from 'react';
import type { StripeSubscription } from '@/core';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import type { AccountChange } from '@/features/memberships/AccountChange';
import { AccountUserManagerContext } from '@/features/memberships/AccountUserManagerContext';
import type { PlanSignupPayments } from '@/features/plans/sign-up/PlanSignupPayments';

/** The memberships of the selected account. */
export function usePlanSignupPaymentsCustomerApp(): PlanSignupPayments {
  const user = useContext(AccountUserManagerContext);
  const vehicle = useContext(AccountVehicleManagerContext);

  return {
    createUserSubscription: user.createUserSubscription,
    createVehicleSubscription: vehicle.createVehicleSubscription,
    modifyUserSubscription: async priceId => getSubscription(await user.modifyUserSubscription(priceId)),
    modifyVehicleSubscription: async (priceId, vehicleId) =>
      getSubscription(await vehicle.modifyVehicleSubscription(priceId, vehicleId)),
  };
}

function getSubscription({ responseData }: AccountChange<StripeSubscription>) {
  const subscription = responseData?.additionalData;
  if (!subscription) throw new Error('There was an error updating the subscription. Please contact support.');
  return subscription;
}
