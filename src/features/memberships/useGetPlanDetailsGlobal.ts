import {
  calculateIsSubscriptionStatusActiveStatus,
  EAccountApproach,
  EAccountType,
  getPauseData,
  getPauseDataFromMetadata,
  type PauseData,
  SubscriptionMetadata,
  toDate,
} from '@/common';
import type { StripeSubscription } from '@/core';
import type { OverviewSubscription } from '@/features/accounts/AccountOverview';
import type { ProductPrice } from '@/features/products/Product';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import type { PlanOverview } from './useMergeAccountContextWithOverviews';

/** The plan that a vehicle is washed on, be it its own or that of its account. */
export interface PlanDetails {
  subscriptionId?: string;
  /** An `EStripeSubscriptionStatus`, or one that the provider has added since. */
  subscriptionStatus?: string;
  currentPeriodStart?: Date;
  currentPeriodEnd?: Date;
  cancelAt?: Date;
  /** The plan was sold with this end. */
  autoCancelDate?: Date;
  canceledDate?: Date;
  pauseData?: PauseData;
  activePriceId?: number;
  /** Of a change that is still to come. */
  tempPriceId?: number;
  memberSince?: Date;
  vehicleAddedOn?: Date;
}

interface PlanDetailsInput {
  garageVehicle: GarageVehicle;
  accounts: PlanOverview[] | undefined;
  /** Whose plan the guest vehicle is washed on. */
  selectedAccountId: string | undefined;
  accountType: EAccountType;
  pricesKeyedById: Partial<Record<number, ProductPrice>>;
}

export function useGetPlanDetailsGlobal(input: PlanDetailsInput): PlanDetails {
  const { garageVehicle, accounts, selectedAccountId } = input;
  const { vehicle, subscription } = garageVehicle.accountVehicle;
  const accountId = garageVehicle.id === null ? selectedAccountId : vehicle?.account_id;
  const overview = accounts?.find(({ external_id__c }) => external_id__c === accountId);

  const vehicleAddedOn = parseDate(vehicle?.created);
  const isFleet = input.accountType === EAccountType.FleetPayPerWash;
  if (!overview || (isFleet && overview.accountApproach === EAccountApproach.ChargePerWash)) return { vehicleAddedOn };

  const getDetails = DETAILS[overview.accountApproach];
  if (!getDetails) return { vehicleAddedOn };
  const details = getDetails(overview, input);
  return {
    ...details,
    // A plan that runs tells its end itself. What is noted beside it may be that of an earlier one.
    canceledDate: calculateIsSubscriptionStatusActiveStatus(details.subscriptionStatus)
      ? undefined
      : details.canceledDate,
    memberSince: fromSeconds(subscription?.created),
    vehicleAddedOn,
  };
}

type GetDetails = (overview: PlanOverview, input: PlanDetailsInput) => PlanDetails;

const describePlanOfAccount: GetDetails = (
  { subscription, cancelDate, priceId, tempStripePriceId },
  { pricesKeyedById },
) => ({
  ...(subscription && describeOverview(subscription)),
  activePriceId: priceId ?? undefined,
  tempPriceId: tempStripePriceId
    ? Object.values(pricesKeyedById).find(price => price?.stripe_price_id === tempStripePriceId)?.id
    : undefined,
  canceledDate: parseDate(cancelDate),
});

// After payments that have failed the provider ends a plan by itself, and only the plan says when.
const DETAILS: Record<EAccountApproach, GetDetails | undefined> = {
  [EAccountApproach.ChargePerVehicleMulti]: (_, { garageVehicle }) => {
    const { vehicle, subscription } = garageVehicle.accountVehicle;
    return {
      ...(subscription && describeSubscription(subscription)),
      ...getPricesOfVehicle(garageVehicle),
      canceledDate: parseDate(vehicle?.cancel_date ?? subscription?.canceled_at),
    };
  },

  [EAccountApproach.ChargePerVehicleSingle]: ({ subscription, cancelDate }, { garageVehicle }) => ({
    ...(subscription && describeOverview(subscription)),
    ...getPricesOfVehicle(garageVehicle),
    canceledDate: parseDate(cancelDate ?? subscription?.canceled_at),
  }),

  [EAccountApproach.ChargePerUser]: describePlanOfAccount,
  // Whoever pays by the wash can join a plan, too.
  [EAccountApproach.ChargePerWash]: describePlanOfAccount,
};

function describeSubscription(subscription: StripeSubscription): PlanDetails {
  return {
    subscriptionId: subscription.id,
    subscriptionStatus: subscription.status,
    currentPeriodStart: fromSeconds(subscription.current_period_start),
    currentPeriodEnd: fromSeconds(subscription.current_period_end),
    cancelAt: fromSeconds(subscription.cancel_at),
    autoCancelDate: SubscriptionMetadata.parse(subscription.metadata).autoCancel.cancelDate,
    pauseData: getPauseDataFromMetadata(subscription),
  };
}

function describeOverview(subscription: OverviewSubscription): PlanDetails {
  return {
    subscriptionId: subscription.subscription_id,
    subscriptionStatus: subscription.status,
    currentPeriodEnd: parseDate(subscription.current_period_end),
    cancelAt: parseDate(subscription.cancel_at),
    autoCancelDate: parseDate(subscription.auto_cancel_date),
    pauseData: getPauseData(parseDate(subscription.pause_end_date), parseDate(subscription.pause_effective_date)),
  };
}

function getPricesOfVehicle({ activePriceId, accountVehicle }: GarageVehicle) {
  return { activePriceId, tempPriceId: accountVehicle.tempPriceId ?? undefined };
}

function parseDate(date: string | number | null | undefined) {
  if (typeof date === 'number') return fromSeconds(date);
  return date ? toDate(date) : undefined;
}

function fromSeconds(seconds: number | null | undefined) {
  return seconds ? new Date(seconds * 1000) : undefined;
}
