import { EGiftCardTypeId } from '@/common';

export interface SandboxGiftCard {
  giftCardId: number | string;
  giftCardTypeId: EGiftCardTypeId;
  giftCardCode: string;
  balanceInCents: number;
  voidedOn: string | null;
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
  return { giftCardId, giftCardTypeId: EGiftCardTypeId.ZUD, giftCardCode, balanceInCents, voidedOn: null, ...more };
}
