import type { SandboxData } from '@sandbox/data/createData';
import { found } from '@sandbox/resources/Refusal';
import { EErrorId } from '@/common';
import type { PaymentMethod } from '@/features/payment-methods/PaymentMethodsContext';
import type { PaymentCard } from './invoices';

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

function card(
  userId: string,
  brand: PaymentCard['brand'],
  last4: string,
  isDefault: boolean,
  ageInDays = 100,
): SandboxCard {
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

export function saveCardOfIntent(data: SandboxData, intent: SetupIntent, { brand, last4 }: PaymentCard) {
  intent.isOpen = false;
  saveCard(data, intent.userId, { brand, last4 }, `pm_${intent.id}`);
}

/** The newest comes first, as the payment provider lists them. */
export function saveCard({ cards }: SandboxData, userId: string, { brand, last4 } = SAMPLE_CARD, id?: string) {
  const isFirst = !cards.some(saved => saved.userId === userId);
  const saved = card(userId, brand, last4, isFirst, 0);
  cards.unshift({ ...saved, id: id ?? saved.id });
}

const SAMPLE_CARD: PaymentCard = { brand: 'visa', last4: '4242' };
