import { useContext } from 'react';
import { EUserCommentSource } from '@/common';
import type { StripeSubscription } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useApplyPromoCodeToSubscription } from '@/features/membership-management/retention/useApplyPromoCodeToSubscription';
import type { AccountChange } from '@/features/memberships/AccountChange';
import type { PlanSignupPayments } from '@/features/plans/sign-up/PlanSignupPayments';

/** The memberships of the selected account. */
export function usePlanSignupPaymentsCustomerApp(): PlanSignupPayments {
  const user = useAccountUserManager();
  const vehicle = useContext(AccountVehicleManagerContext);
  const { account } = useAccountData();
  const { applyPromoCodeToSubscription } = useApplyPromoCodeToSubscription();

  return {
    createUserSubscription: user.createUserSubscription,
    createVehicleSubscription: vehicle.createVehicleSubscription,
    modifyUserSubscription: async priceId => getSubscription(await user.modifyUserSubscription(priceId)),
    modifyVehicleSubscription: async (priceId, vehicleId) =>
      getSubscription(await vehicle.modifyVehicleSubscription(priceId, vehicleId)),
    applyPromoCode: (subscriptionId, code) =>
      applyPromoCodeToSubscription(account.external_id__c, subscriptionId, code, {
        comment: `Apply promo code: ${code}`,
        source: EUserCommentSource.ApplyCouponToSubscription,
      }),
  };
}

function getSubscription({ responseData }: AccountChange<StripeSubscription>) {
  const subscription = responseData?.additionalData;
  if (!subscription) throw new Error('There was an error updating the subscription. Please contact support.');
  return subscription;
}
