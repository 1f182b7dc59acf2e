import { EGiftCardTransactionTypeId, EGiftCardTransactionTypeLabel, EGiftCardTypeId } from '@/common';

export interface SandboxGiftCard {
  giftCardId: number | string;
  giftCardTypeId: EGiftCardTypeId;
  giftCardCode: string;
  balanceInCents: number;
  voidedOn: string | null;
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
    transactions: [createTransaction(balanceInCents, 'LoadedFromPurchase')],
    ...more,
  };
}

/** Below 0 for money that leaves the card. */
export function changeBalance(
  card: SandboxGiftCard,
  amountInCents: number,
  type: keyof typeof EGiftCardTransactionTypeId,
) {
  card.balanceInCents += amountInCents;
  card.transactions.unshift(createTransaction(amountInCents, type));
}

export function describeBalance({ giftCardCode, giftCardTypeId, balanceInCents, transactions }: SandboxGiftCard) {
  const originalBalanceInCents = transactions.at(-1)?.amountInCents ?? 0;
  return {
    giftCardCode,
    giftCardType: giftCardTypeId,
    originalBalanceInCents,
    redeemedToDateInCents: originalBalanceInCents - balanceInCents,
    currentBalanceInCents: balanceInCents,
  };
}

function createTransaction(amountInCents: number, type: keyof typeof EGiftCardTransactionTypeId) {
  return {
    id: Math.random().toString(36).slice(2),
    date: new Date().toISOString(),
    type: EGiftCardTransactionTypeLabel[type] as string,
    transactionTypeId: EGiftCardTransactionTypeId[type],
    amountInCents,
  };
}
