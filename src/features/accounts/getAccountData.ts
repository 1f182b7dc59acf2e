import {
  calculateHasJoined,
  calculateIsActiveSubscription,
  EAccountApproach,
  EAccountType,
  EPauseStatus,
  getPauseDataFromMetadata,
} from '@/common';
import { type AccountContextRecord, assert, type MobileUser, type StripeSubscription } from '@/core';
import { calculateBillingStatusFromSubscription } from './billingStatus';
import { createAccountApproachExecutor } from './createAccountApproachExecutor';
import { getMemberPriceIds } from './getMemberPriceIds';

export type AccountData = ReturnType<typeof getAccountData>;

/** What the screens ask about an account: how it is charged, which membership counts, what the user may do. */
export function getAccountData(
  accountContext: AccountContextRecord,
  currentMobileUser?: MobileUser,
  selectedVehicleId?: number | null,
) {
  const { account, accountVehicles, accountUsers, userPrimary, subscription, fleetConfiguration } = accountContext;
  const {
    account_approach__c: accountApproach,
    account_type__c: accountType,
    allow_pay_per_wash__c: allowPayPerWashOnAccount,
  } = account;
  const facts = [accountVehicles, accountUsers, userPrimary, accountApproach, accountType, allowPayPerWashOnAccount];
  assert(!facts.includes(undefined), 'Data must be defined');

  const isChargePerVehicleMulti = accountApproach === EAccountApproach.ChargePerVehicleMulti;
  const isChargePerVehicleSingle = accountApproach === EAccountApproach.ChargePerVehicleSingle;
  const isChargePerUser = accountApproach === EAccountApproach.ChargePerUser;
  const isFleet = accountType === EAccountType.Fleet;
  const isFleetPayPerWash = accountType === EAccountType.FleetPayPerWash;
  const isFleetOrFleetPayPerWash = isFleet || isFleetPayPerWash;

  const currentUser = accountUsers.find(({ external_id__c }) => external_id__c === currentMobileUser?.external_id__c);
  const isPrimaryAccountHolder = currentUser !== undefined && currentUser.external_id__c === userPrimary.external_id__c;

  const execute = createAccountApproachExecutor(accountApproach);
  const selectedSubscription = execute<StripeSubscription | null | undefined>(
    {
      chargePerUser: () => subscription,
      chargePerVehicleSingle: () => subscription,
      chargePerWash: () => subscription,
      chargePerVehicleMulti: () =>
        accountVehicles.find(({ vehicleId }) => vehicleId === selectedVehicleId)?.subscription,
    },
    {},
  );
  const hasActiveSubscription = calculateIsActiveSubscription(selectedSubscription);
  const subscriptionPauseStatus = getPauseDataFromMetadata(selectedSubscription);

  return {
    ...getMemberPriceIds({
      currentUser,
      isChargePerVehicle: isChargePerVehicleMulti || isChargePerVehicleSingle,
      selectedVehicle: accountVehicles.find(({ vehicleId }) => vehicleId === selectedVehicleId),
    }),
    billingStatus: calculateBillingStatusFromSubscription(
      selectedSubscription?.status,
      !!selectedSubscription?.cancel_at_period_end,
    ),
    pauseStatus: subscriptionPauseStatus.pauseStatus,

    account,
    accountVehicles,
    accountUsers,
    userPrimary,
    accountApproach,
    accountType,
    allowPayPerWashOnAccount,

    isChargePerVehicleMulti,
    isChargePerVehicleSingle,
    isChargePerVehicle: isChargePerVehicleMulti || isChargePerVehicleSingle,
    isChargePerUser,
    isChargePerWash: accountApproach === EAccountApproach.ChargePerWash,
    isStandard: accountType === EAccountType.Standard,
    isFleet,
    isFleetChargePerUser: isFleet && isChargePerUser,
    isFleetChargePerVehicle: isFleet && isChargePerVehicleSingle,
    isFleetPayPerWash,
    isFleetOrFleetPayPerWash,
    isEmployee: accountType === EAccountType.Employee,

    /** Where each vehicle has a membership of its own, that of the selected vehicle. */
    selectedSubscription,
    hasActiveSubscription,
    /** It was arranged with support, and no plan of the app may take its place. */
    hasFleetPlan: isFleetOrFleetPayPerWash && calculateHasJoined(selectedSubscription),
    subscriptionPauseStatus,
    isSubscriptionPausedOrPending: Boolean(selectedSubscription?.pause_collection?.resumes_at),
    /** Memberships that wash at present. */
    numberOfActiveSubscriptions: execute(
      {
        chargePerUser: () => Number(hasActiveSubscription && !isPaused(selectedSubscription)),
        chargePerVehicleSingle: EAccountApproach.ChargePerUser,
        chargePerWash: () => Number(hasActiveSubscription),
        chargePerVehicleMulti: () =>
          accountVehicles.filter(
            ({ vehicle, subscription }) => vehicle.active_subscription_id && !isPaused(subscription),
          ).length,
      },
      { value: 0 },
    ),

    /** Missing where the user isn't on the account. */
    currentUser,
    isPrimaryAccountHolder,
    canUpdatePaymentInfo: !isFleetPayPerWash || isPrimaryAccountHolder,
    allowRemoteWashPurchases: !isFleetOrFleetPayPerWash || (fleetConfiguration?.allow_remote_wash_purchases ?? false),
  };
}

function isPaused(subscription?: StripeSubscription | null) {
  return getPauseDataFromMetadata(subscription).pauseStatus === EPauseStatus.Paused;
}
