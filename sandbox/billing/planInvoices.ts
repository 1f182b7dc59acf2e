import { isChargedByUser, type SandboxAccount, type SandboxPlan } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { describeAccount } from '@sandbox/resources/accounts/describeUser';
import { found, Refusal } from '@sandbox/resources/Refusal';
import {
  calculateSubscriptionNumber,
  calculateTieredAmount,
  EAccountApproach,
  EErrorId,
  EProductCategory,
  findPriceAtQuantity,
} from '@/common';
import { createInvoice, finalizeInvoice, payInvoice, type SaleItem, type SandboxInvoice } from './invoices';

export function findPrice({ products }: SandboxData, priceId: number) {
  const price = products.flatMap(({ prices }) => prices).find(({ id }) => id === priceId);
  return found(price, EErrorId.PriceIdNotFound, `There is no price ${priceId}.`);
}

/** One period of a plan. The second vehicle or user of an account costs less, and so does every further one. */
function getPlanItem(data: SandboxData, account: SandboxAccount, priceId: number, vehicleId?: number | null) {
  const price = findPrice(data, priceId);
  const isPerVehicle = account.account_approach__c === EAccountApproach.ChargePerVehicleMulti;
  const number = isPerVehicle
    ? calculateSubscriptionNumber({
        accountVehicles: describeAccount(data, account).accountVehicles,
        selectedVehicleId: vehicleId,
        limitPerPlan: data.branding.generalInformation.limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only,
        priceId,
        childPriceIds: data.products
          .flatMap(({ prices }) => prices)
          .filter(({ parent_product_price_id }) => parent_product_price_id === priceId)
          .map(({ id }) => id),
      })
    : 1;
  const label = data.products.find(({ id }) => id === price.product_id)?.name ?? '';
  const amount = isChargedByUser(account)
    ? calculateTieredAmount(price, account.members.length)
    : findPriceAtQuantity(price, number);
  return { type: EProductCategory.Subscription, label, amount } satisfies SaleItem;
}

/** In seconds. */
export const MONTH = 30 * 24 * 60 * 60;

/*
 * The bills below are what a checkout is shown, and what is charged. Nobody else adds up what a membership costs.
 */

export interface NewPlan {
  priceId: number;
  promoCodeId?: string | null;
  referralCode?: string | null;
  /** The first period was paid elsewhere. */
  isPaid?: boolean;
}

export function billNewPlan(data: SandboxData, userId: string, account: SandboxAccount, plan: NewPlan) {
  const item = getPlanItem(data, account, plan.priceId);
  const invoice = createInvoice(data, userId, [{ ...item, amount: plan.isPaid ? 0 : item.amount }]);
  invoice.promoCode =
    data.promoCodes.find(({ stripe_promotion_code_id }) => stripe_promotion_code_id === plan.promoCodeId) ?? null;
  invoice.referralDiscount = getReferralDiscount(data, userId, plan.referralCode);
  return invoice;
}

function getReferralDiscount({ users, branding }: SandboxData, userId: string, code?: string | null) {
  const referrer = users.find(({ referral_code__c }) => referral_code__c === code);
  if (!referrer || referrer.external_id__c === userId) return 0;
  return (branding.generalInformation.referral_discount__c ?? 0) * 100;
}

interface PlanChange {
  from?: number;
  to: number;
  /** Where the new price begins later, or a deal gives the rest of this period away, a whole period is billed then. */
  isBilledNow: boolean;
}

/** The rest of the paid period: at the new price, less what was paid for it at the old one. */
export function billPlanChange(
  data: SandboxData,
  account: SandboxAccount,
  plan: SandboxPlan,
  { from, to, isBilledNow }: PlanChange,
) {
  const vehicleId = account.vehicles.find(vehicle => vehicle === plan)?.vehicleId;
  const next = getPlanItem(data, account, to, vehicleId);
  if (!isBilledNow || from === undefined) return createInvoice(data, account.holderId, [next]);

  const old = getPlanItem(data, account, from, vehicleId);
  const end = plan.subscription?.current_period_end ?? 0;
  const rest = Math.min(Math.max((end - Date.now() / 1000) / MONTH, 0), 1);
  return createInvoice(data, account.holderId, [
    { ...old, label: `Unused time on ${old.label}`, amount: 0 - Math.round(old.amount * rest) },
    { ...next, label: `Remaining time on ${next.label}`, amount: Math.round(next.amount * rest) },
  ]);
}

/** More users on an account that is charged by the user: as if half of the paid period were over. */
export function billAddedUsers(data: SandboxData, account: SandboxAccount, priceId: number, added: number) {
  const price = findPrice(data, priceId);
  const { length } = account.members;
  const more = calculateTieredAmount(price, length + added) - calculateTieredAmount(price, length);
  const item = { type: EProductCategory.Subscription, label: 'Additional users', amount: Math.round(more / 2) };
  return createInvoice(data, account.holderId, [item]);
}

export function billOverdue(data: SandboxData, userId: string, amount: number) {
  return createInvoice(data, userId, [{ type: EProductCategory.Subscription, label: 'Membership', amount }]);
}

/**
 * Takes what is due from a saved card: the one named, else the customer's default one. A card that the payment sheet
 * would decline is declined here too. Without any card the invoice stays open.
 */
export function chargeSavedCard(data: SandboxData, invoice: SandboxInvoice, cardId?: string | null) {
  finalizeInvoice(data, invoice);
  if (invoice.status === 'paid') return;

  const cards = data.cards.filter(({ userId }) => userId === invoice.userId);
  const card = (cards.find(({ id }) => id === cardId) ?? cards.find(({ isDefault }) => isDefault))?.card;
  if (!card) return;
  try {
    payInvoice(data, invoice, { card, declined: card.last4 === '0002' });
  } catch (error) {
    invoice.status = 'void';
    throw error;
  }
}

/** For what can't wait for its payment. */
export function assertPaid({ status }: SandboxInvoice) {
  if (status !== 'paid') throw new Refusal(EErrorId.StripeCardError, 'The customer has no card.', 402);
}
