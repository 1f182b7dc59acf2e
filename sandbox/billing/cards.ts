import type { SandboxSubscription } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { EErrorId } from '@/common';
import type { PaymentMethod } from '@/features/payment-methods/PaymentMethodsContext';
import type { Charge, PaymentCard } from './invoices';

/** A card that a customer has saved with the payment provider. */
export interface SandboxCard extends PaymentMethod {
  userId: string;
  isDefault: boolean;
}

/** The customer's leave to save a card. */
export interface SetupIntent {
  id: string;
  userId: string;
  isOpen: boolean;
}

export function createCards(): SandboxCard[] {
  return [
    card('user-member', 'visa', '4242', true),
    card('user-member', 'mastercard', '4444', false),
    card('user-family', 'amex', '0005', true),
    card('user-family', 'visa', '1881', false),
  ];
}

function card(userId: string, brand: string, last4: string, isDefault: boolean, ageInDays = 100): SandboxCard {
  const now = new Date();
  return {
    id: `pm_${brand}_${last4}_${userId}`,
    userId,
    isDefault,
    created: Math.floor(now.getTime() / 1000) - ageInDays * 24 * 60 * 60,
    card: { brand, last4, exp_month: 4, exp_year: now.getFullYear() + 2 },
    billing_details: { address: { postal_code: '53703' } },
  };
}

export function findCard({ cards }: SandboxData, userId: string, id: string): SandboxCard {
  const saved = cards.find(candidate => candidate.id === id && candidate.userId === userId);
  return found(saved, EErrorId.PaymentMethodMismatch, `The customer has no card ${id}.`);
}

/** The newest comes first, as the payment provider lists them. */
export function saveCard({ cards }: SandboxData, intent: SetupIntent, { brand, last4 }: PaymentCard) {
  intent.isOpen = false;
  const isFirst = !cards.some(({ userId }) => userId === intent.userId);
  cards.unshift({ ...card(intent.userId, brand, last4, isFirst, 0), id: `pm_${intent.id}` });
}

/** Takes the money for a membership. A card that is declined when it is used in the payment sheet is so here too. */
export function chargeSavedCard(data: SandboxData, userId: string, subscription: SandboxSubscription) {
  const cards = data.cards.filter(saved => saved.userId === userId);
  const paying =
    cards.find(({ id }) => id === subscription.default_payment_method) ?? cards.find(({ isDefault }) => isDefault);
  const { id: invoiceId, amount_paid: amount } = subscription.latest_invoice;
  const charge: Charge = { invoiceId, userId, amount, method: 'card', card: paying?.card ?? null };
  data.charges.push(charge);
  if (!paying || paying.card?.last4 === '0002') {
    charge.refusal = 'Your card was declined.';
    throw new Refusal('card_declined', charge.refusal, 402, { code: 'card_declined' });
  }
}
