import { EGiftCardTypeId } from './EGiftCardTypeId';
import {
  createGiftCardInvoiceMetadata,
  getGiftCardDataFromMetadata,
  getGiftCardTypeIdFromMetadata,
} from './giftCardMetadata';

test("reads a platform card's id as a number, and a missing code as unknown", () =>
  expect(getGiftCardDataFromMetadata({ GIFT_CARD_ID: '1234', GIFT_CARD_TYPE: '1' })).toEqual({
    giftCardId: 1234,
    giftCardTypeId: EGiftCardTypeId.ZUD,
    giftCardCode: 'UNKNOWN',
  }));

test("keeps a World Gift Card's id as text", () =>
  expect(getGiftCardDataFromMetadata({ GIFT_CARD_ID: '0123', GIFT_CARD_TYPE: '2', GIFT_CARD_CODE: 'WGC-9' })).toEqual({
    giftCardId: '0123',
    giftCardTypeId: EGiftCardTypeId.WorldGiftCard,
    giftCardCode: 'WGC-9',
  }));

test.each(['0', '3', 'ZUD', '', undefined])('refuses a line whose card type is %j', GIFT_CARD_TYPE =>
  expect(() => getGiftCardTypeIdFromMetadata({ GIFT_CARD_TYPE })).toThrow('Invalid gift card type ID: '),
);

test('writes what it reads', () =>
  expect(getGiftCardDataFromMetadata(createGiftCardInvoiceMetadata(77, 'ABC', EGiftCardTypeId.ZUD))).toEqual({
    giftCardId: 77,
    giftCardTypeId: EGiftCardTypeId.ZUD,
    giftCardCode: 'ABC',
  }));
