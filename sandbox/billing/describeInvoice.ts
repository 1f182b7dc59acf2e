import type { SandboxData } from '@sandbox/data/createData';
import {
  createGiftCardInvoiceMetadata,
  EProductCategory,
  type Invoice,
  type InvoiceLineItem,
  type InvoiceLineMetadata,
} from '@/common';
import type { SandboxInvoice } from './invoices';
import { getPromoDiscount } from './promoCodes';

/**
 * The invoice as the platform answers it. Discounts come first, then surcharge and tax, then the tip and what a referral
 * takes off; gift cards and the wallet pay what they can of the rest.
 */
export function describeInvoice(
  { billing, walletCents }: Pick<SandboxData, 'billing' | 'walletCents'>,
  invoice: SandboxInvoice,
): Invoice {
  if (invoice.receipt) return invoice.receipt;
  const { id, items, storedWash, promoCode, giftCards, tip, usesWallet, userId } = invoice;

  const sold = items.map(({ type, label, amount, id: itemId, metadata }) => {
    const isStored = type === EProductCategory.WashType && storedWash?.washTypeId === itemId;
    return {
      ...line(type, label, amount, {
        ...(itemId !== undefined && { Id: String(itemId) }),
        ...(isStored && { StoredWashSource: storedWash?.source }),
        ...metadata,
      }),
      discount_amounts: isStored ? [{ amount }] : [],
    };
  });
  const lineDiscount = sum(sold.flatMap(({ discount_amounts }) => discount_amounts));
  const promoDiscount = promoCode ? getPromoDiscount(promoCode, sum(sold) - lineDiscount) : 0;
  const price = sum(sold) - lineDiscount - promoDiscount;
  const surcharge = percentOf(price, billing.surchargePercent);
  // Gift cards are taxed when they are used.
  const untaxed = sum(sold.filter(({ metadata }) => metadata.Type === EProductCategory.GiftCardPurchase));
  const tax = percentOf(price - untaxed, billing.taxPercent);

  const referralDiscount = Math.min(invoice.referralDiscount, price + surcharge + tax + tip);
  let total = price + surcharge + tax + tip - referralDiscount;
  const credits = giftCards.map(({ giftCardId, giftCardCode, giftCardTypeId, balanceInCents }) => {
    const amount = Math.min(balanceInCents, total);
    total -= amount;
    const { Type, ...metadata } = createGiftCardInvoiceMetadata(giftCardId, giftCardCode, giftCardTypeId);
    return line(Type, `Gift card ${giftCardCode}`, 0 - amount, toTexts(metadata));
  });

  const lines = [
    ...sold,
    ...(surcharge
      ? [line(EProductCategory.Surcharge, 'Surcharge', surcharge, { surcharge_percent: `${billing.surchargePercent}` })]
      : []),
    ...(tip ? [line(EProductCategory.Tip, 'Tip', tip)] : []),
    ...credits,
  ];

  // A credit is below 0, and so is what is left of it. A debt is always added.
  const startingBalance = 0 - (walletCents[userId] ?? 0);
  const applied = startingBalance > 0 ? startingBalance : usesWallet ? Math.max(startingBalance, 0 - total) : 0;

  return {
    id,
    number: id.slice(-8).toUpperCase(),
    status: invoice.status,
    currency: 'usd',
    created: invoice.created,
    description: items.map(({ label }) => label).join(', '),
    lines: { data: lines },
    subtotal: sum(lines),
    subtotal_excluding_tax: sum(lines) - lineDiscount,
    total,
    total_excluding_tax: total - tax,
    tax,
    total_discount_amounts: [
      ...(lineDiscount ? [{ amount: lineDiscount, discount: { invoice: null } }] : []),
      ...[promoDiscount, referralDiscount].filter(Boolean).map(amount => ({ amount, discount: { invoice: id } })),
    ],
    discount: promoCode && { coupon: promoCode.coupon },
    starting_balance: startingBalance,
    ending_balance: startingBalance - applied,
    amount_due: total + applied,
    amount_paid: 0,
    paid: false,
    paid_out_of_band: false,
    payment_intent: invoice.paymentIntent,
    hosted_invoice_url: `https://dunbrisk.test/invoices/${id}`,
  };
}

function line(Type: EProductCategory, label: string, amount: number, metadata: InvoiceLineMetadata = {}) {
  const item: InvoiceLineItem = { amount, currency: 'usd', description: label, metadata: { Type, label, ...metadata } };
  return item;
}

const toTexts = (metadata: Record<string, string | number>) =>
  Object.fromEntries(Object.entries(metadata).map(([key, value]) => [key, String(value)]));

const percentOf = (amount: number, percent: number) => Math.round((amount * percent) / 100);

const sum = (entries: { amount: number }[]) => entries.reduce((total, { amount }) => total + amount, 0);
