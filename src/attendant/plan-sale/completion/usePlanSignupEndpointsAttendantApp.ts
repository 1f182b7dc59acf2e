import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAccountChange } from '@/attendant/acting-for/useAccountChange';
import { EUserCommentSource } from '@/common';
import type { StripeSubscription } from '@/core';
import { findSubscriptionByVehicleId } from '@/features/garage/findSubscriptionByVehicleId';
import { useApplyPromoCodeToSubscription } from '@/features/membership-management/retention/useApplyPromoCodeToSubscription';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import type { PlanSignupPayments } from '@/features/plans/sign-up/PlanSignupPayments';

/** The memberships of the customer at the lane. */
export function usePlanSignupEndpointsAttendantApp(): PlanSignupPayments {
  const endpoints = useAccountManagerSubscriptionEndpoints();
  const { applyPromoCodeToSubscription } = useApplyPromoCodeToSubscription();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const changeAccount = useAccountChange();

  const getAccountId = () => {
    const accountId = impersonatedUserZudContext?.accountContext.account.external_id__c;
    if (!accountId) throw new Error('Please select a user and account to take this action');
    return accountId;
  };

  return {
    createVehicleSubscription: async (vehicleId, purchase) =>
      endpoints.createVehicleSubscription(getAccountId(), vehicleId, purchase),
    createUserSubscription: async purchase => endpoints.createUserSubscription(getAccountId(), purchase),

    async modifyVehicleSubscription(priceId, vehicleId, tunnelSessionId) {
      const accountId = getAccountId();
      const changed = await changeAccount(() =>
        endpoints.modifyVehicleSubscription(accountId, priceId, vehicleId, tunnelSessionId),
      );
      return expectPlan(findSubscriptionByVehicleId(changed, vehicleId));
    },
    async modifyUserSubscription(priceId) {
      const accountId = getAccountId();
      return expectPlan((await changeAccount(() => endpoints.modifyUserSubscription(accountId, priceId))).subscription);
    },

    applyPromoCode: async (subscriptionId, code) =>
      applyPromoCodeToSubscription(getAccountId(), subscriptionId, code, {
        comment: `Apply promo code: ${code}`,
        source: EUserCommentSource.ApplyCouponToSubscription,
      }),
  };
}

function expectPlan(subscription?: StripeSubscription | null) {
  if (!subscription) throw new Error('There was an error updating the subscription. Please contact support.');
  return subscription;
}
