import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { EErrorId, EProductCategory, ETransactionTypeKey, EWalletTransactionCategory, type Invoice } from '@/common';
import { describeInvoice } from './describeInvoice';
import { changeBalance, type SandboxGiftCard } from './giftCards';
import type { SandboxPromoCode } from './promoCodes';
import { changeWallet } from './walletTransactions';

/** What is sold. Amounts are in cents. */
export interface SaleItem {
  type: EProductCategory;
  label: string;
  amount: number;
  /** Of the wash type or the add-on. */
  id?: number;
  metadata?: Record<string, string>;
}

export interface SandboxInvoice {
  id: string;
  userId: string;
  status: 'draft' | 'open' | 'paid' | 'void' | 'deleted';
  created: number;
  items: SaleItem[];
  promoCode: SandboxPromoCode | null;
  /** For a customer whom another one has brought. */
  referralDiscount: number;
  giftCards: SandboxGiftCard[];
  /** Pays for the line of this wash type. */
  storedWash: { id: string; washTypeId: number; source: string } | null;
  tip: number;
  usesWallet: boolean;
  /** Of the payment provider, from the moment it is finalized with something to pay. */
  paymentIntent: string | null;
  /** The invoice as it was paid. */
  receipt: Invoice | null;
}

/** One attempt to take money. */
export interface Charge {
  invoiceId: string;
  userId: string;
  amount: number;
  method: 'card' | 'cash';
  card: PaymentCard | null;
  paymentIntentId?: string | null;
  /** Why no money was taken. Missing when it was. */
  refusal?: string;
  /** What was given back of it. */
  refunded?: number;
  /** What the customer has handed over for it. */
  cash?: CashReceived;
}

export interface CashReceived {
  cashReceivedCents: number;
  changeReceivedCents: number;
}

export interface PaymentCard {
  brand?: string | null;
  last4: string;
}

/**
 * Starts a sale. The calls that sell something answer `describeInvoice` of it, and find it paid later with
 * `getPaidInvoice`.
 */
export function createInvoice(data: SandboxData, userId: string, items: SaleItem[], { usesWallet = true } = {}) {
  const invoice: SandboxInvoice = {
    // Unlike in other samples no two sandboxes share an id: the app remembers for good what it has paid.
    id: `in_${Math.random().toString(36).slice(2)}`,
    userId,
    status: 'draft',
    created: now(),
    items,
    promoCode: null,
    referralDiscount: 0,
    giftCards: [],
    storedWash: null,
    tip: 0,
    usesWallet,
    paymentIntent: null,
    receipt: null,
  };
  data.invoices.push(invoice);
  return invoice;
}

export function findInvoice({ invoices }: SandboxData, userId: string, id: string): SandboxInvoice {
  const invoice = invoices.find(candidate => candidate.id === id && candidate.userId === userId);
  return found(invoice, EErrorId.InvoiceNotFound, `There is no invoice ${id}.`);
}

/** What was bought may be handed over. */
export function getPaidInvoice(data: SandboxData, userId: string, id: string): SandboxInvoice {
  const invoice = findInvoice(data, userId, id);
  if (invoice.status !== 'paid') throw new Refusal(EErrorId.InvoiceIsNotPaid, `Invoice ${id} is ${invoice.status}.`);
  return invoice;
}

export function assertStatus(invoice: SandboxInvoice, ...allowed: SandboxInvoice['status'][]) {
  if (allowed.includes(invoice.status)) return;
  const id = invoice.status === 'paid' ? EErrorId.StripeInvoiceAlreadyPaid : EErrorId.InvalidInvoiceStatus;
  throw new Refusal(id, `Invoice ${invoice.id} is ${invoice.status}.`);
}

/** Ends the changes. One that leaves nothing to pay is paid by that. */
export function finalizeInvoice(data: SandboxData, invoice: SandboxInvoice) {
  assertStatus(invoice, 'draft');
  invoice.status = 'open';
  if (describeInvoice(data, invoice).amount_due === 0) settle(data, invoice, {});
  else invoice.paymentIntent = `pi_${invoice.id}`;
}

/** Takes the money, once. Each attempt is kept in `charges`. */
export function payInvoice(
  data: SandboxData,
  invoice: SandboxInvoice,
  payment: { card: PaymentCard; declined?: boolean } | 'cash',
) {
  const isCash = payment === 'cash';
  const charge: Charge = {
    invoiceId: invoice.id,
    userId: invoice.userId,
    amount: describeInvoice(data, invoice).amount_due,
    method: isCash ? 'cash' : 'card',
    card: isCash ? null : payment.card,
    paymentIntentId: invoice.paymentIntent,
  };
  data.charges.push(charge);

  try {
    assertStatus(invoice, 'open');
    if (!isCash && payment.declined) {
      throw new Refusal('card_declined', 'Your card was declined.', 402, {
        code: 'card_declined',
        decline_code: 'generic_decline',
      });
    }
  } catch (error) {
    charge.refusal = String(error);
    throw error;
  }
  settle(data, invoice, { paid_out_of_band: isCash });
  return charge;
}

/** Ends an invoice whose money is there. */
export function settle(data: SandboxData, invoice: SandboxInvoice, details: Partial<Invoice>) {
  const bill = describeInvoice(data, invoice);
  for (const { amount, metadata } of bill.lines.data) {
    const card = invoice.giftCards.find(({ giftCardId }) => String(giftCardId) === metadata.GIFT_CARD_ID);
    if (card) changeBalance(card, amount, 'RedeemedToInvoice', invoice.id);
  }
  const spent = (data.walletCents[invoice.userId] ?? 0) + (bill.ending_balance ?? 0);
  const isWash = invoice.items.some(({ type }) => type === EProductCategory.WashType);
  changeWallet(data, invoice.userId, 0 - spent, {
    category: EWalletTransactionCategory.ApplyToInvoice,
    invoiceType: isWash ? ETransactionTypeKey.OnSiteWash : null,
  });

  invoice.status = 'paid';
  invoice.receipt = {
    ...bill,
    ...details,
    status: 'paid',
    paid: true,
    amount_paid: bill.amount_due,
    status_transitions: { paid_at: now() },
  };
}

const now = () => Math.floor(Date.now() / 1000);
