import { changePlan, getSubscription, joinPlan } from '@sandbox/billing/memberships';
import { pauseSubscription, type SandboxAccount, type SandboxSubscription } from '@sandbox/data/accounts';
import { changeAccount, findVehicle } from '@sandbox/resources/accounts/changeAccount';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EAccountApproach, SUBSCRIPTION_METADATA_KEYS } from '@/common';

const PURCHASE = {
  'promoCodeId?': 'text',
  'aaaMembershipNumber?': 'text',
  'referralCode?': 'text',
  'paymentMethodId?': 'text',
  'closest_location_external_id?': 'text',
  'latitude?': 'number',
  'longitude?': 'number',
  'prepaidPlanId?': 'anything',
  appId: 'number',
} as const;

const CANCELLATION = {
  'vehicleIds?': ['number'],
  'cancellationReasonId?': 'number',
  'comment?': 'text',
  cancelAtPeriodEnd: 'flag',
} as const;

const PAUSE = { numberOfCycles: 'number', 'comment?': 'text' } as const;
const VEHICLE = { vehicleId: 'number' } as const;

/** Memberships of single vehicles, and those of accounts that are charged as a whole ("user subscriptions"). */
export const memberships: Resource = [
  post(
    'user/accounts/add-vehicle-subscriptions',
    {
      accountId: 'text',
      modification: { vehicle: { id: 'number', priceId: 'number', 'posPlanId?': 'anything' }, ...PURCHASE },
    },
    call => {
      const account = call.accountOfUser(call.body.accountId);
      const { vehicle, ...purchase } = call.body.modification;
      return joinPlan(call, account, findVehicle(account, vehicle.id), { ...purchase, ...vehicle });
    },
  ),

  post(
    'user/accounts/create-user-subscription',
    { accountId: 'text', modification: { priceId: 'number', 'posPlanId?': 'anything', ...PURCHASE } },
    call => {
      const account = call.accountOfUser(call.body.accountId);
      return joinPlan(call, account, account, call.body.modification);
    },
  ),

  changeAccount('cancel-subscriptions', CANCELLATION, ({ account, modification: { vehicleIds } }) => {
    for (const subscription of findSubscriptions(account, vehicleIds)) {
      subscription.cancel_at = subscription.current_period_end;
      subscription.canceled_at = Math.floor(Date.now() / 1000);
      subscription.cancel_at_period_end = true;
    }
  }),

  changeAccount('reactivate-vehicle-subscriptions', { vehicleIds: ['number'] }, ({ account, modification }) => {
    findSubscriptions(account, modification.vehicleIds).forEach(reactivate);
  }),
  changeAccount('reactivate-user-subscription', {}, ({ account }) => reactivate(getSubscription(account))),

  changeAccount(
    'modify-vehicle-subscription',
    { ...VEHICLE, priceId: 'number', 'tunnelSessionId?': 'anything' },
    ({ data, account, modification: { vehicleId, priceId } }) => {
      changePlan(data, account, findVehicle(account, vehicleId), priceId);
    },
  ),
  changeAccount('modify-user-subscription', { priceId: 'number' }, ({ data, account, modification }) => {
    changePlan(data, account, account, modification.priceId);
  }),

  changeAccount('extend-vehicle-subscription', VEHICLE, ({ account, modification }) => {
    extend(getSubscription(findPlan(account, modification.vehicleId)));
  }),
  changeAccount('extend-user-subscription', {}, ({ account }) => extend(getSubscription(account))),

  changeAccount('pause-vehicle-subscription', { ...VEHICLE, ...PAUSE }, ({ account, modification }) => {
    pauseSubscription(getSubscription(findPlan(account, modification.vehicleId)), modification.numberOfCycles);
  }),
  changeAccount('pause-user-subscription', PAUSE, ({ account, modification }) => {
    pauseSubscription(getSubscription(account), modification.numberOfCycles);
  }),

  changeAccount('unpause-vehicle-subscription', VEHICLE, ({ account, modification }) => {
    unpause(getSubscription(findPlan(account, modification.vehicleId)));
  }),
  changeAccount('unpause-user-subscription', {}, ({ account }) => unpause(getSubscription(account))),

  post(
    'user/accounts/log-subscription-cancellation-attempt',
    { accountId: 'text', modification: CANCELLATION },
    ({ data, body }) => {
      data.reports.comments.push(body);
    },
  ),
  post(
    'user/accounts/log-retention-offer-action',
    { accountId: 'text', modification: { source: 'anything', 'comment?': 'text' } },
    ({ data, body }) => {
      data.reports.comments.push(body);
    },
  ),
];

function reactivate(subscription: SandboxSubscription) {
  Object.assign(subscription, { cancel_at: null, canceled_at: null, cancel_at_period_end: false });
}

/** The membership no longer ends by itself. */
function extend(subscription: SandboxSubscription) {
  delete subscription.metadata[SUBSCRIPTION_METADATA_KEYS.cancelDate];
}

function unpause(subscription: SandboxSubscription) {
  subscription.pause_collection = null;
  delete subscription.metadata[SUBSCRIPTION_METADATA_KEYS.pauseEffectiveDate];
}

function findSubscriptions(account: SandboxAccount, vehicleIds?: number[] | null) {
  const plans = vehicleIds ? vehicleIds.map(id => findPlan(account, id)) : [account];
  return plans.map(getSubscription);
}

/** Where an account has one plan for a single vehicle, it is the account's. */
function findPlan(account: SandboxAccount, vehicleId: number) {
  const vehicle = findVehicle(account, vehicleId);
  return account.account_approach__c === EAccountApproach.ChargePerVehicleSingle ? account : vehicle;
}
