import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { describeBalance } from '@sandbox/billing/giftCards';
import { findInvoice } from '@sandbox/billing/invoices';
import type { SandboxData } from '@sandbox/data/createData';
import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, EGiftCardTypeId } from '@/common';

const CARD_ON_INVOICE = {
  invoiceId: 'text',
  giftCardData: {
    giftCardId: 'anything',
    giftCardTypeId: 'number',
    giftCardCode: 'text',
    'balanceInCents?': 'number',
    'voidedOn?': 'text',
  },
} as const;

export const giftCards: Resource = [
  post('user/gift-cards/find-gift-card', { code: 'text' }, ({ data, body }) => {
    const card = data.giftCards.find(({ giftCardCode }) => giftCardCode === body.code);
    if (!card) return undefined;
    const { giftCardId, giftCardTypeId, giftCardCode, balanceInCents, voidedOn } = card;
    return { giftCardId, giftCardTypeId, giftCardCode, balanceInCents, voidedOn };
  }),

  post(
    'user/gift-cards/validate-code-for-physical-purchase',
    { code: 'text', locationId: 'text' },
    ({ data, body: { code } }) => {
      const isSold = data.giftCards.some(({ giftCardCode }) => giftCardCode === code);
      if (isSold || !PRINTED_CODES.includes(code)) {
        throw new Refusal(EErrorId.GiftCardNotFound, `No new gift card has the code ${code}.`);
      }
      return { giftCardType: EGiftCardTypeId.ZUD };
    },
  ),

  post('user/gift-cards/lookup-gift-card-by-code', { code: 'text' }, ({ data, body }) => {
    const card = findCard(data, body.code);
    return card && describeBalance(card);
  }),
  post(
    'user/gift-cards/get-transaction-history',
    { code: 'text', paging: { count: 'number', 'starting_after?': 'text' } },
    ({ data, body: { code, paging } }) => {
      const all = findCard(data, code)?.transactions ?? [];
      const start = all.findIndex(({ id }) => id === paging.starting_after) + 1;
      const end = start + paging.count;
      return { transactions: all.slice(start, end), hasMore: end < all.length };
    },
  ),

  post('user/gift-cards/apply-gift-card-to-invoice', CARD_ON_INVOICE, call => {
    const { invoice, giftCardCode } = read(call);
    const card = found(findCard(call.data, giftCardCode), EErrorId.GiftCardNotFound, `No gift card ${giftCardCode}.`);
    if (invoice.giftCards.includes(card)) {
      throw new Refusal(EErrorId.GiftCardAlreadyAppliedToInvoice, 'The gift card is on the invoice already.');
    }
    if (card.balanceInCents <= 0) throw new Refusal(EErrorId.GiftCardBalanceZeroOrNegative, 'The gift card is empty.');
    if (describeInvoice(call.data, invoice).amount_due === 0) {
      throw new Refusal(EErrorId.GiftCardInvoiceAmountDueZero, 'Nothing is due.');
    }
    invoice.giftCards.push(card);
    return { invoice: describeInvoice(call.data, invoice) };
  }),

  post('user/gift-cards/remove-gift-card-from-invoice', CARD_ON_INVOICE, call => {
    const { invoice, giftCardCode } = read(call);
    const index = invoice.giftCards.findIndex(card => card.giftCardCode === giftCardCode);
    if (index < 0) throw new Refusal(EErrorId.GiftCardNotAppliedToInvoice, 'The gift card is not on the invoice.');
    invoice.giftCards.splice(index, 1);
    return { invoice: describeInvoice(call.data, invoice) };
  }),
];

/** Of the cards that lie at the counters. */
const PRINTED_CODES = ['PLASTIC-1', 'PLASTIC-2', 'PLASTIC-3'];

type CardOnInvoice = { invoiceId: string; giftCardData: { giftCardCode: string } };

function read({ data, user, body: { invoiceId, giftCardData } }: Call<CardOnInvoice>) {
  const invoice = findInvoice(data, user.external_id__c, invoiceId);
  if (invoice.status === 'draft') return { invoice, giftCardCode: giftCardData.giftCardCode };
  throw new Refusal(EErrorId.InvalidInvoiceStatus, `Invoice ${invoiceId} is ${invoice.status}.`);
}

function findCard({ giftCards: cards }: SandboxData, code: string) {
  return cards.find(({ giftCardCode, voidedOn }) => giftCardCode === code && !voidedOn);
}
