import {
  EEndpointType,
  EGiftCardPurchaseType,
  EGiftCardTypeId,
  EPaymentTypeId,
  type Invoice,
  MonetaryValue,
} from '@/common';
import { type ApiOptions, useApi } from '@/core';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import { getGiftCardPrice } from './giftCardAmounts';
import type { GiftCardPurchaseSelections } from './useGiftCardPurchaseSelections';

/** The card that a payment has made or reloaded. */
export interface SoldGiftCard extends Partial<GiftCardRecord> {
  giftCardCode?: string | null;
  /** Whom it was e-mailed to. Empty when that has failed. */
  recipientEmail?: string | null;
}

const { Digital, Reload } = EGiftCardPurchaseType;

/** Sells gift cards: the invoice comes first, and the card once it is paid. */
export function useGiftCardPurchaseApi() {
  const { get, post } = useApi(EEndpointType.User, 'gift-cards');

  /** The sale answers little more than the code. What else is known of the card stands in the history. */
  const findByCode = async (code: string, options?: ApiOptions) =>
    (await get<GiftCardRecord[]>('get-gift-card-history', options)).find(card => card.code === code);

  return {
    async createInvoice(selections: GiftCardPurchaseSelections, locationId: string | undefined) {
      const { purchaseType, promotion, existingGiftCardData } = selections;
      const { giftCardCode, giftCardType } = getChosenCard(selections);
      const sale = {
        value: MonetaryValue.fromCents(getGiftCardPrice(selections)),
        promotionId: promotion?.id,
        locationId,
      };
      if (purchaseType !== Reload) {
        return post<Invoice>('create-purchase', {
          ...sale,
          paymentType: EPaymentTypeId.Card,
          purchaseType,
          giftCardType,
          giftCardCode,
          recipientName: selections.recipientName,
          recipientEmail: selections.recipientEmail,
          recipientMessage: selections.personalMessage,
        });
      }
      if (!existingGiftCardData || !giftCardCode) throw new Error('Gift card data is required for reload');
      return post<Invoice>('create-reload', {
        ...sale,
        giftCardData: { giftCardId: existingGiftCardData.giftCardId, giftCardCode, giftCardTypeId: giftCardType },
      });
    },

    /** Can be asked again: it is the same card then. */
    async getSoldCard(
      selections: GiftCardPurchaseSelections,
      invoiceId: string,
      options?: ApiOptions,
    ): Promise<SoldGiftCard> {
      const { giftCardType } = getChosenCard(selections);
      const path = selections.purchaseType === Reload ? 'get-reload' : 'get-purchase';
      const card = await post<SoldGiftCard>(path, { invoiceId, giftCardType }, options);
      // A card that wasn't e-mailed is sent again by its id.
      const { id, giftCardCode, recipientEmail } = card;
      if (selections.purchaseType !== Digital || recipientEmail || id || !giftCardCode) return card;
      return { ...(await findByCode(giftCardCode, options)), ...card };
    },
  };
}

/** A digital card is always a new one of the platform's own, whatever was scanned for a sale that came to nothing. */
function getChosenCard({ purchaseType, giftCardCode, giftCardType }: GiftCardPurchaseSelections) {
  const isChosen = purchaseType !== Digital;
  return {
    giftCardCode: isChosen ? giftCardCode : undefined,
    giftCardType: (isChosen && giftCardType) || EGiftCardTypeId.ZUD,
  };
}
