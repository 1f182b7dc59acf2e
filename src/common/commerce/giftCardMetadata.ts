import { EGiftCardTypeId } from './EGiftCardTypeId';
import { EProductCategory } from './EProductCategory';

export const GIFT_CARD_KEY = 'GIFT_CARD_ID';
export const GIFT_CARD_TYPE_KEY = 'GIFT_CARD_TYPE';
export const GIFT_CARD_CODE_KEY = 'GIFT_CARD_CODE';

export type GiftCardData = {
  /** A number for the platform's own card, a text for a World Gift Card. */
  giftCardId?: number | string;
  giftCardTypeId: EGiftCardTypeId;
  giftCardCode: string;
};

/** What a gift card's line on an invoice says about the card. Coming from the server, every value is text. */
export type GiftCardInvoiceMetadata = {
  [GIFT_CARD_KEY]?: number | string;
  [GIFT_CARD_TYPE_KEY]?: number | string;
  [GIFT_CARD_CODE_KEY]?: string;
  Type?: string;
};

export function createGiftCardInvoiceMetadata(
  giftCardId: number | string,
  giftCardCode: string,
  giftCardTypeId: EGiftCardTypeId,
) {
  return {
    [GIFT_CARD_KEY]: giftCardId,
    [GIFT_CARD_TYPE_KEY]: giftCardTypeId,
    [GIFT_CARD_CODE_KEY]: giftCardCode,
    Type: EProductCategory.GiftCard,
  };
}

export function getGiftCardDataFromMetadata(metadata: GiftCardInvoiceMetadata): GiftCardData {
  const giftCardTypeId = getGiftCardTypeIdFromMetadata(metadata);
  const id = metadata[GIFT_CARD_KEY];
  const readId = giftCardTypeId === EGiftCardTypeId.ZUD ? Number : String;

  return {
    giftCardId: id ? readId(id) : undefined,
    giftCardTypeId,
    giftCardCode: metadata[GIFT_CARD_CODE_KEY] || 'UNKNOWN',
  };
}

export function getGiftCardTypeIdFromMetadata(metadata: GiftCardInvoiceMetadata): EGiftCardTypeId {
  const value = metadata[GIFT_CARD_TYPE_KEY];
  const typeId = value ? Number(value) : undefined;
  if (typeId === EGiftCardTypeId.ZUD || typeId === EGiftCardTypeId.WorldGiftCard) return typeId;
  throw new Error(`Invalid gift card type ID: ${typeId}`);
}
