import { EGiftCardTransactionTypeId, EGiftCardTransactionTypeLabel, EGiftCardTypeId } from '@/common';

export interface SandboxGiftCard {
  giftCardId: number | string;
  giftCardTypeId: EGiftCardTypeId;
  giftCardCode: string;
  balanceInCents: number;
  voidedOn: string | null;
  created: string;
  /** Users by their external ids. */
  purchasedBy: string | null;
  recipientEmail: string | null;
  redeemedBy: string | null;
  redeemedOn: string | null;
  promotionId: number | null;
  /** The latest first. */
  transactions: ReturnType<typeof createTransaction>[];
}

/** Cards with money, with little of it, with none, and one of the other kind. */
export function createGiftCards(): SandboxGiftCard[] {
  return [
    giftCard(1, 'GIFT2500', 2500),
    giftCard(2, 'GIFT300', 300),
    giftCard(3, 'EMPTY', 0),
    giftCard(4, 'VOIDED', 1000, { voidedOn: '2026-01-15T12:00:00.000Z' }),
    giftCard('WGC-77', '6006491286999911', 5000, { giftCardTypeId: EGiftCardTypeId.WorldGiftCard }),
  ];
}

export function giftCard(
  giftCardId: number | string,
  giftCardCode: string,
  balanceInCents: number,
  more: Partial<SandboxGiftCard> = {},
): SandboxGiftCard {
  return {
    giftCardId,
    giftCardTypeId: EGiftCardTypeId.ZUD,
    giftCardCode,
    balanceInCents,
    voidedOn: null,
    created: new Date().toISOString(),
    purchasedBy: null,
    recipientEmail: null,
    redeemedBy: null,
    redeemedOn: null,
    promotionId: null,
    transactions: [createTransaction(balanceInCents, 'LoadedFromPurchase')],
    ...more,
  };
}

/** Below 0 for money that leaves the card. */
export function changeBalance(
  card: SandboxGiftCard,
  amountInCents: number,
  type: keyof typeof EGiftCardTransactionTypeId,
  invoiceId?: string,
) {
  card.balanceInCents += amountInCents;
  card.transactions.unshift(createTransaction(amountInCents, type, invoiceId));
}

/** What was on the card first. */
export const getOriginalBalance = ({ transactions }: SandboxGiftCard) => transactions.at(-1)?.amountInCents ?? 0;

export function describeBalance(card: SandboxGiftCard) {
  const { giftCardCode, giftCardTypeId, balanceInCents, transactions } = card;
  const redeemed = transactions.filter(({ amountInCents }) => amountInCents < 0);
  return {
    giftCardCode,
    giftCardType: giftCardTypeId,
    originalBalanceInCents: getOriginalBalance(card),
    redeemedToDateInCents: redeemed.reduce((sum, { amountInCents }) => sum - amountInCents, 0),
    currentBalanceInCents: balanceInCents,
  };
}

function createTransaction(amountInCents: number, type: keyof typeof EGiftCardTransactionTypeId, invoiceId?: string) {
  return {
    id: Math.random().toString(36).slice(2),
    date: new Date().toISOString(),
    type: EGiftCardTransactionTypeLabel[type] as string,
    transactionTypeId: EGiftCardTransactionTypeId[type],
    amountInCents,
    /** The invoice that the card has paid, or that it was bought with. */
    invoiceId,
  };
}

/** One that is on offer, and one that is over. */
export function createGiftCardPromotions() {
  return [
    giftCardPromotion(1, 'Give $50, pay $40', 5000, 4000),
    giftCardPromotion(2, 'Give $30, pay $25', 3000, 2500, '2025-12-31T00:00:00.000Z'),
  ];
}

export function giftCardPromotion(
  id: number,
  marketing_label: string,
  value_cents: number,
  purchase_price_cents: number,
  effective_to: string | null = null,
) {
  return {
    id,
    marketing_label,
    promotion_tile_image_url: `sandbox://images/gift/${encodeURIComponent(marketing_label)}.svg`,
    value_cents,
    purchase_price_cents,
    effective_from: '2025-01-01T00:00:00.000Z',
    effective_to,
    active: true,
    ordinal: id,
  };
}

/** Tells whether the recipient of a card gets the mail about it. No mailbox is at an ".invalid" address. */
export function mailGiftCard(
  { reports }: { reports: { giftCardEmails: { to: string; code: string }[] } },
  { recipientEmail, giftCardCode }: SandboxGiftCard,
) {
  if (!recipientEmail || recipientEmail.endsWith('.invalid')) return false;
  reports.giftCardEmails.push({ to: recipientEmail, code: giftCardCode });
  return true;
}
