import type { SandboxAccount } from '@sandbox/data/accounts';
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
export function getPlanItem(data: SandboxData, account: SandboxAccount, priceId: number, vehicleId?: number | null) {
  const price = findPrice(data, priceId);
  const isPerVehicle = account.account_approach__c === EAccountApproach.ChargePerVehicleMulti;
  const number = isPerVehicle
    ? calculateSubscriptionNumber({
        accountVehicles: describeAccount(data, account).accountVehicles,
        selectedVehicleId: vehicleId,
        limitPerPlan: false,
        priceId,
        childPriceIds: [],
      })
    : 1;
  const label = data.products.find(({ id }) => id === price.product_id)?.name ?? '';
  const amount = isChargedByUser(account)
    ? calculateTieredAmount(price, account.members.length)
    : findPriceAtQuantity(price, number);
  return { type: EProductCategory.Subscription, label, amount } satisfies SaleItem;
}

export const isChargedByUser = ({ account_approach__c }: SandboxAccount) =>
  account_approach__c === EAccountApproach.ChargePerUser;

/** What more users cost on an account that is charged by the user: as if half of the paid period were over. */
export function getAddedUsersItem(data: SandboxData, { members }: SandboxAccount, priceId: number, added: number) {
  const price = findPrice(data, priceId);
  const more = calculateTieredAmount(price, members.length + added) - calculateTieredAmount(price, members.length);
  return {
    type: EProductCategory.Subscription,
    label: 'Additional users',
    amount: Math.round(more / 2),
  } satisfies SaleItem;
}

/** The rest of the paid period: at the new price, less what was paid for it at the old one. */
export function getUpgradeItems(old: SaleItem, next: SaleItem, periodEnd: number): SaleItem[] {
  const rest = Math.min(Math.max((periodEnd - Date.now() / 1000) / MONTH, 0), 1);
  return [
    { ...old, label: `Unused time on ${old.label}`, amount: 0 - Math.round(old.amount * rest) },
    { ...next, label: `Remaining time on ${next.label}`, amount: Math.round(next.amount * rest) },
  ];
}

/** In seconds. */
export const MONTH = 30 * 24 * 60 * 60;

export function createPlanInvoice(data: SandboxData, userId: string, items: SaleItem[], promoCodeId?: string | null) {
  const promoCode = data.promoCodes.find(({ stripe_promotion_code_id }) => stripe_promotion_code_id === promoCodeId);
  return Object.assign(createInvoice(data, userId, items), { promoCode: promoCode ?? null });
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
