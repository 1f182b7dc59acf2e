import { EAppIdId, type EUserCommentSource } from '@/common';
import { type StripeSubscription, useImpersonationModeHelpers } from '@/core';
import { changePlanOnce, getPlanOfAccount, getPlanOfVehicle, joinPlanOnce } from './takePlanOnce';
import { useAccountChangeApi } from './useAccountChangeApi';

export interface SubscriptionPurchase {
  priceId: number;
  /** The plan of the operator's earlier system that this one replaces. */
  posPlanId?: string | number | null;
  promoCodeId?: string | null;
  aaaMembershipNumber?: string | null;
  referralCode?: string | null;
  paymentMethodId?: string | null;
  closest_location_external_id?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  prepaidPlanId?: number | null;
}

export interface SubscriptionCancellation {
  /** 0 stands for none. */
  cancellationReasonId: number;
  comment?: string;
  cancelAtPeriodEnd: true;
  /** One vehicle. Missing where the account is charged as a whole. */
  vehicleIds?: number[];
}

/**
 * Buys and changes memberships, those of single vehicles and those of accounts that are charged as a whole ("user
 * subscriptions"). Purchases answer the new subscription, changes the account.
 */
export function useAccountManagerSubscriptionEndpoints() {
  const { change, tryChange, getAccount } = useAccountChangeApi();
  const { isAppMode } = useImpersonationModeHelpers();
  const appId = isAppMode ? EAppIdId.APP : EAppIdId.ATTENDANT_MODE;

  return {
    createVehicleSubscription: (
      accountId: string,
      vehicleId: number,
      { priceId, posPlanId, ...purchase }: SubscriptionPurchase,
    ) =>
      joinPlanOnce(`${accountId}/${vehicleId}`, {
        priceId,
        send: () =>
          tryChange<StripeSubscription>('add-vehicle-subscriptions', accountId, {
            vehicle: { priceId, id: vehicleId, posPlanId },
            ...purchase,
            appId,
          }),
        getAccount: () => getAccount(accountId),
        getPlan: getPlanOfVehicle(vehicleId),
      }),
    removeVehicleSubscriptions: (accountId: string, cancellation: SubscriptionCancellation) =>
      change('cancel-subscriptions', accountId, cancellation),
    reactivateVehicleSubscription: (accountId: string, modification: { vehicleIds: number[] }) =>
      tryChange('reactivate-vehicle-subscriptions', accountId, modification),
    modifyVehicleSubscription: (
      accountId: string,
      priceId: number,
      vehicleId: number,
      tunnelSessionId?: number | string | null,
    ) =>
      changePlanOnce({
        priceId,
        send: () => tryChange('modify-vehicle-subscription', accountId, { vehicleId, priceId, tunnelSessionId }),
        getAccount: () => getAccount(accountId),
        getPlan: getPlanOfVehicle(vehicleId),
      }),
    extendVehicleSubscription: (accountId: string, vehicleId: number) =>
      tryChange('extend-vehicle-subscription', accountId, { vehicleId }),
    pauseVehicleSubscription: (accountId: string, vehicleId: number, numberOfCycles: number, comment?: string) =>
      change('pause-vehicle-subscription', accountId, { vehicleId, numberOfCycles, comment }),
    unpauseVehicleSubscription: (accountId: string, vehicleId: number) =>
      tryChange('unpause-vehicle-subscription', accountId, { vehicleId }),

    createUserSubscription: (accountId: string, purchase: SubscriptionPurchase) =>
      joinPlanOnce(accountId, {
        priceId: purchase.priceId,
        send: () => tryChange<StripeSubscription>('create-user-subscription', accountId, { ...purchase, appId }),
        getAccount: () => getAccount(accountId),
        getPlan: getPlanOfAccount,
      }),
    modifyUserSubscription: (accountId: string, priceId: number) =>
      changePlanOnce({
        priceId,
        send: () => tryChange('modify-user-subscription', accountId, { priceId }),
        getAccount: () => getAccount(accountId),
        getPlan: getPlanOfAccount,
      }),
    pauseUserSubscription: (accountId: string, numberOfCycles: number, comment?: string) =>
      change('pause-user-subscription', accountId, { numberOfCycles, comment }),
    unpauseUserSubscription: (accountId: string) => tryChange('unpause-user-subscription', accountId, {}),
    reactivateUserSubscription: (accountId: string) => tryChange('reactivate-user-subscription', accountId, {}),
    extendUserSubscription: (accountId: string) => tryChange('extend-user-subscription', accountId, {}),
    cancelUserSubscription: (accountId: string, cancellation: SubscriptionCancellation) =>
      change('cancel-subscriptions', accountId, cancellation),

    logSubscriptionCancellationAttempt: (accountId: string, cancellation: SubscriptionCancellation) =>
      change<unknown>('log-subscription-cancellation-attempt', accountId, cancellation),
    logRetentionOfferResponse: (accountId: string, response: { source: EUserCommentSource; comment?: string }) =>
      change<unknown>('log-retention-offer-action', accountId, response),
  };
}
