import { AutoCancelMetadata, calculateHasJoined, EAppIdId, EErrorId, type EUserCommentSource } from '@/common';
import { type StripeSubscription, sendOnce, useImpersonationModeHelpers } from '@/core';
import { buyOnce } from './buyOnce';
import { getPlan, type HeldPlan } from './heldPlan';
import { OtherPlanError } from './OtherPlanError';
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

  /** A membership that is there already is not bought again. */
  const join = async (
    operation: string,
    accountId: string,
    vehicleId: number | undefined,
    priceId: number,
    purchase: object,
  ) => {
    const joined = await buyOnce([accountId, vehicleId].join('/'), {
      async send() {
        const modification = { ...purchase, appId };
        return { subscription: await tryChange<StripeSubscription>(operation, accountId, modification), priceId };
      },
      async find() {
        const { subscription, priceId: held } = getPlan(await getAccount(accountId), vehicleId);
        return subscription && calculateHasJoined(subscription) && { subscription, priceId: held ?? priceId };
      },
      refusalOfSecond: EErrorId.VehicleAlreadySubscribed,
    });
    // Bought by an attempt for another plan, or by somebody else.
    if (joined.priceId !== priceId) throw new OtherPlanError();
    return joined.subscription;
  };

  const asPurchase = { once: buyOnce, send: tryChange };

  /** `isDone` tells from the plan whether the change has happened. */
  const changePlan = (
    operation: string,
    accountId: string,
    modification: { vehicleId?: number; vehicleIds?: number[]; [detail: string]: unknown },
    isDone: (plan: HeldPlan) => boolean,
    { once, send } = { once: sendOnce, send: change },
  ) => {
    const { vehicleId, vehicleIds = [vehicleId] } = modification;
    return once([operation, accountId, ...vehicleIds].join('/'), {
      send: () => send(operation, accountId, modification),
      async find() {
        const account = await getAccount(accountId);
        return vehicleIds.every(id => isDone(getPlan(account, id))) && account;
      },
    });
  };

  return {
    createVehicleSubscription: (
      accountId: string,
      vehicleId: number,
      { priceId, posPlanId, ...purchase }: SubscriptionPurchase,
    ) =>
      join('add-vehicle-subscriptions', accountId, vehicleId, priceId, {
        vehicle: { priceId, id: vehicleId, posPlanId },
        ...purchase,
      }),
    removeVehicleSubscriptions: (accountId: string, cancellation: SubscriptionCancellation) =>
      changePlan('cancel-subscriptions', accountId, { ...cancellation }, isEnding),
    reactivateVehicleSubscription: (accountId: string, modification: { vehicleIds: number[] }) =>
      changePlan('reactivate-vehicle-subscriptions', accountId, modification, plan => !isEnding(plan)),
    modifyVehicleSubscription: (
      accountId: string,
      priceId: number,
      vehicleId: number,
      tunnelSessionId?: number | string | null,
    ) =>
      changePlan(
        'modify-vehicle-subscription',
        accountId,
        { vehicleId, priceId, tunnelSessionId },
        plan => plan.priceId === priceId,
        asPurchase,
      ),
    extendVehicleSubscription: (accountId: string, vehicleId: number) =>
      changePlan('extend-vehicle-subscription', accountId, { vehicleId }, isExtended),
    pauseVehicleSubscription: (accountId: string, vehicleId: number, numberOfCycles: number, comment?: string) =>
      changePlan('pause-vehicle-subscription', accountId, { vehicleId, numberOfCycles, comment }, isPaused),
    unpauseVehicleSubscription: (accountId: string, vehicleId: number) =>
      changePlan('unpause-vehicle-subscription', accountId, { vehicleId }, plan => !isPaused(plan)),

    createUserSubscription: (accountId: string, purchase: SubscriptionPurchase) =>
      join('create-user-subscription', accountId, undefined, purchase.priceId, purchase),
    modifyUserSubscription: (accountId: string, priceId: number) =>
      changePlan('modify-user-subscription', accountId, { priceId }, plan => plan.priceId === priceId, asPurchase),
    pauseUserSubscription: (accountId: string, numberOfCycles: number, comment?: string) =>
      changePlan('pause-user-subscription', accountId, { numberOfCycles, comment }, isPaused),
    unpauseUserSubscription: (accountId: string) =>
      changePlan('unpause-user-subscription', accountId, {}, plan => !isPaused(plan)),
    reactivateUserSubscription: (accountId: string) =>
      changePlan('reactivate-user-subscription', accountId, {}, plan => !isEnding(plan)),
    extendUserSubscription: (accountId: string) => changePlan('extend-user-subscription', accountId, {}, isExtended),
    cancelUserSubscription: (accountId: string, cancellation: SubscriptionCancellation) =>
      changePlan('cancel-subscriptions', accountId, { ...cancellation }, isEnding),

    logSubscriptionCancellationAttempt: (accountId: string, cancellation: SubscriptionCancellation) =>
      change<unknown>('log-subscription-cancellation-attempt', accountId, cancellation),
    logRetentionOfferResponse: (accountId: string, response: { source: EUserCommentSource; comment?: string }) =>
      change<unknown>('log-retention-offer-action', accountId, response),
  };
}

const isPaused = ({ subscription }: HeldPlan) => !!subscription?.pause_collection;
const isEnding = ({ subscription }: HeldPlan) => !!subscription?.cancel_at_period_end;
const isExtended = ({ subscription }: HeldPlan) => !AutoCancelMetadata.parse(subscription?.metadata).cancelDate;
