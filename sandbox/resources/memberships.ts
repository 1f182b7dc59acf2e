import {
  pauseSubscription,
  type SandboxAccount,
  type SandboxPlan,
  type SandboxSubscription,
  subscribe,
} from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import {
  calculateIsActiveSubscription,
  EErrorId,
  findPriceAtQuantity,
  getIsSubscriptionPaused,
  SUBSCRIPTION_METADATA_KEYS,
} from '@/common';
import { changeAccount, findVehicle } from './changeAccount';
import { found, Refusal } from './Refusal';
import { post, type Resource } from './Resource';

const PURCHASE = {
  'promoCodeId?': 'anything',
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
      const { id, priceId } = call.body.modification.vehicle;
      return purchase(call.data, account, findVehicle(account, id), priceId);
    },
  ),

  post(
    'user/accounts/create-user-subscription',
    { accountId: 'text', modification: { priceId: 'number', 'posPlanId?': 'anything', ...PURCHASE } },
    call => {
      const account = call.accountOfUser(call.body.accountId);
      return purchase(call.data, account, account, call.body.modification.priceId);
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
      changePrice(data, findVehicle(account, vehicleId), priceId);
    },
  ),
  changeAccount('modify-user-subscription', { priceId: 'number' }, ({ data, account, modification }) => {
    changePrice(data, account, modification.priceId);
  }),

  changeAccount('extend-vehicle-subscription', VEHICLE, ({ account, modification }) => {
    extend(getSubscription(findVehicle(account, modification.vehicleId)));
  }),
  changeAccount('extend-user-subscription', {}, ({ account }) => extend(getSubscription(account))),

  changeAccount('pause-vehicle-subscription', { ...VEHICLE, ...PAUSE }, ({ account, modification }) => {
    pauseSubscription(getSubscription(findVehicle(account, modification.vehicleId)), modification.numberOfCycles);
  }),
  changeAccount('pause-user-subscription', PAUSE, ({ account, modification }) => {
    pauseSubscription(getSubscription(account), modification.numberOfCycles);
  }),

  changeAccount('unpause-vehicle-subscription', VEHICLE, ({ account, modification }) => {
    unpause(getSubscription(findVehicle(account, modification.vehicleId)));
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

function purchase(data: SandboxData, account: SandboxAccount, plan: SandboxPlan, priceId: number) {
  if (calculateIsActiveSubscription(plan.subscription))
    throw new Refusal(EErrorId.VehicleAlreadySubscribed, 'There is a membership already.');

  const price = findPrice(data, priceId);
  const quantity = account.vehicles.filter(({ subscription }) => subscription).length + 1;
  return subscribe(plan, { ...price, amount: findPriceAtQuantity(price, quantity) });
}

/** A dearer plan begins at once, a cheaper one when the paid period ends. */
function changePrice(data: SandboxData, plan: SandboxPlan, priceId: number) {
  const subscription = getSubscription(plan);
  if (getIsSubscriptionPaused(subscription)) {
    throw new Refusal(EErrorId.SubscriptionCannotUpdatePaused, 'A paused membership cannot be changed.');
  }
  const heldPriceId = plan.tempPriceId ?? plan.price_id;
  const isCheaper = heldPriceId !== null && findPrice(data, priceId).amount < findPrice(data, heldPriceId).amount;
  plan.price_id = priceId;
  plan.tempPriceId = isCheaper ? heldPriceId : null;
}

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
  const plans = vehicleIds ? vehicleIds.map(id => findVehicle(account, id)) : [account];
  return plans.map(getSubscription);
}

function getSubscription({ subscription }: SandboxPlan) {
  return found(subscription ?? undefined, EErrorId.AccountNoActiveSubscription, 'There is no membership.');
}

export function findPrice({ products }: SandboxData, priceId: number) {
  const price = products.flatMap(({ prices }) => prices).find(({ id }) => id === priceId);
  return found(price, EErrorId.PriceIdNotFound, `There is no price ${priceId}.`);
}
