import { EEndpointType, EErrorId, type GiftCardData, type Invoice } from '@/common';
import { ApiUtility, type RequestFailure, useApi } from '@/core';

/** A gift card as the server finds it by its code. */
export interface GiftCard extends GiftCardData {
  giftCardId: number | string;
  balanceInCents: number;
  voidedOn?: string | null;
}

export interface GiftCardChange {
  giftCardData: GiftCardData;
  invoiceId: string;
}

interface Paging {
  count: number;
  starting_after?: string;
}

export function useGiftCardApi() {
  const { post } = useApi(EEndpointType.User, 'gift-cards');

  /** Fails with words for the customer. Refusals are no faults, and so aren't reported. */
  const changeInvoice = async (path: string, change: GiftCardChange) => {
    const answer = await post<{ invoice: Invoice } | RequestFailure>(path, change, {
      handleError: ApiUtility.createHandleError(),
    }).catch(cause => {
      throw new Error(GIFT_CARD_ERROR, { cause });
    });
    if (ApiUtility.isError(answer)) throw new Error(getRefusalText(answer.known?.id));
    return answer;
  };

  return {
    /** Nothing when no card has the code. */
    getGiftCardByCode: (code: string) => post<GiftCard | undefined>('find-gift-card', { code }),
    lookupGiftCardByCode: <Balance>(code: string) => post<Balance | undefined>('lookup-gift-card-by-code', { code }),
    getTransactionHistoryWithPaging: <Transaction>(code: string, paging: Paging) =>
      post<{ transactions: Transaction[]; hasMore: boolean }>('get-transaction-history', { code, paging }),
    applyGiftCardToInvoice: (change: GiftCardChange) => changeInvoice('apply-gift-card-to-invoice', change),
    removeGiftCardFromInvoice: (change: GiftCardChange) => changeInvoice('remove-gift-card-from-invoice', change),
  };
}

export const GIFT_CARD_ERROR =
  'An error occurred while applying the gift card. Please try again, or contact support if you need help.';

function getRefusalText(id: string | undefined) {
  return (id && REFUSALS[id]) || GIFT_CARD_ERROR;
}

const REFUSALS: Partial<Record<string, string>> = {
  [EErrorId.GiftCardNotFound]:
    'We could not find a gift card matching that code. Please double-check the numbers and try again, or contact support if you need help.',
  [EErrorId.GiftCardBalanceZeroOrNegative]:
    'The gift card has a balance of $0.00. Please try another gift card, or contact support if you need help.',
  [EErrorId.InvoiceNotFound]:
    'We canot find the invoice to apply the gift card to. Please try again, or contact support if you need help.',
  [EErrorId.GiftCardInvoiceAmountDueZero]:
    'We cannot apply a gift card to this invoice because the amount due is $0.00.',
  [EErrorId.InvalidInvoiceStatus]:
    'We cannot apply a gift card to an invoice that has already been paid or voided. Please try again, or contact support if you need help.',
  [EErrorId.GiftCardNotAppliedToInvoice]:
    'We cannot remove this gift card because it is not applied to this invoice. Please try again, or contact support if you need help.',
  [EErrorId.GiftCardAlreadyAppliedToInvoice]: 'This gift card has already been applied to this invoice.',
};
