import {
  describePrice,
  type SandboxAccount,
  type SandboxPlan,
  type SandboxSubscription,
  subscribe,
} from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { findPosPlan, getDaysUntil } from '@sandbox/data/posCustomers';
import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import {
  calculateHasJoined,
  EErrorId,
  EStripeCouponDuration,
  getIsSubscriptionPaused,
  SUBSCRIPTION_METADATA_KEYS,
} from '@/common';
import { describeInvoice } from './describeInvoice';
import { assertPaid, billNewPlan, billPlanChange, chargeSavedCard, findPrice, type NewPlan } from './planInvoices';
import type { SandboxPromoCode } from './promoCodes';

interface Purchase extends Omit<NewPlan, 'isPaid'> {
  paymentMethodId?: string | null;
  /** A plan that was paid elsewhere begins with this. */
  posPlanId?: unknown;
  prepaidPlanId?: unknown;
  closest_location_external_id?: string | null;
}

/** Without a card there is a membership that waits for its payment. */
export function joinPlan(
  { data, user, attendantId }: Call,
  account: SandboxAccount,
  plan: SandboxPlan,
  purchase: Purchase,
) {
  if (calculateHasJoined(plan.subscription)) {
    throw new Refusal(EErrorId.VehicleAlreadySubscribed, 'There is a membership already.');
  }
  const { priceId, paymentMethodId, posPlanId, prepaidPlanId } = purchase;
  const posPlan = findPosPlan(data, posPlanId);
  const invoice = billNewPlan(data, user.external_id__c, account, {
    ...purchase,
    isPaid: Boolean(posPlan?.next_billing_date || prepaidPlanId),
  });
  chargeSavedCard(data, invoice, paymentMethodId);
  data.prepaidPlans = data.prepaidPlans.filter(({ id }) => id !== prepaidPlanId);

  const subscription = subscribe(
    plan,
    findPrice(data, priceId),
    posPlan && { renewsInDays: getDaysUntil(posPlan.next_billing_date) },
  );
  subscription.latest_invoice = { id: invoice.id, amount_paid: describeInvoice(data, invoice).amount_paid ?? 0 };
  subscription.default_payment_method = paymentMethodId ?? null;
  if (invoice.promoCode && !isUsedUp(invoice.promoCode)) applyPromoCode(subscription, invoice.promoCode);
  if (invoice.status !== 'paid') {
    subscription.status = 'incomplete';
    plan.price_id = null;
  } else if (posPlan) {
    posPlan.migratedBy = user.external_id__c;
  }
  data.signUps.push({ priceId, attendantId, locationId: purchase.closest_location_external_id, date: new Date() });
  return subscription;
}

/**
 * A dearer plan begins at once and is paid for the rest of the period, unless a deal gives that away; a cheaper one
 * begins when that ends.
 */
export function changePlan(
  data: SandboxData,
  account: SandboxAccount,
  plan: SandboxPlan,
  priceId: number,
  { isGift = false } = {},
) {
  const subscription = getSubscription(plan);
  if (getIsSubscriptionPaused(subscription)) {
    throw new Refusal(EErrorId.SubscriptionCannotUpdatePaused, 'A paused membership cannot be changed.');
  }
  const heldPriceId = plan.tempPriceId ?? plan.price_id ?? priceId;
  const next = findPrice(data, priceId);
  const difference = next.amount - findPrice(data, heldPriceId).amount;

  if (difference > 0) {
    if (!isGift) {
      const invoice = billPlanChange(data, account, plan, { from: heldPriceId, to: priceId, isBilledNow: true });
      chargeSavedCard(data, invoice, subscription.default_payment_method);
      assertPaid(invoice);
    }
    for (const item of subscription.items.data) item.price = describePrice(next);
  }
  plan.price_id = priceId;
  plan.tempPriceId = difference < 0 ? heldPriceId : null;
}

export function getSubscription({ subscription }: SandboxPlan) {
  return found(subscription ?? undefined, EErrorId.AccountNoActiveSubscription, 'There is no membership.');
}

/** By the first payment. */
const isUsedUp = ({ coupon, fixed_subscription_price_cents }: SandboxPromoCode) =>
  coupon.duration === EStripeCouponDuration.Once && !fixed_subscription_price_cents;

export function applyPromoCode(
  subscription: SandboxSubscription,
  { code, coupon, fixed_subscription_price_cents }: SandboxPromoCode,
) {
  const id = `di_${code}`;
  subscription.discounts = [id];
  subscription.discount = { id, coupon: { name: code, ...coupon } };
  if (fixed_subscription_price_cents) {
    subscription.metadata[SUBSCRIPTION_METADATA_KEYS.fixedPrice] = String(fixed_subscription_price_cents);
  }
}
