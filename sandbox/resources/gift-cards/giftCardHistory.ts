import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { changeBalance, getOriginalBalance, mailGiftCard, type SandboxGiftCard } from '@sandbox/billing/giftCards';
import { changeWallet } from '@sandbox/billing/walletTransactions';
import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, EWalletTransactionCategory } from '@/common';

/** The cards of a customer: bought, got by e-mail, or redeemed. */
export const giftCardHistory: Resource = [
  get('user/gift-cards/get-gift-card-history', ({ data, user }) =>
    data.giftCards
      .filter(
        ({ purchasedBy, redeemedBy, recipientEmail }) =>
          [purchasedBy, redeemedBy].includes(user.external_id__c) || recipientEmail === user.email__c,
      )
      .map(describeCard)
      .reverse(),
  ),

  post('user/gift-cards/get-gift-card-transactions', { giftCardId: 'text' }, ({ data, body }) =>
    findCard(data, body.giftCardId).transactions.map(({ id, date, amountInCents, transactionTypeId, invoiceId }) => {
      const invoice = data.invoices.find(candidate => candidate.id === invoiceId);
      const hosted = invoice && { hosted_invoice_url: describeInvoice(data, invoice).hosted_invoice_url };
      const isLoad = amountInCents > 0;
      return {
        id,
        created: date,
        amount_in_cents: amountInCents,
        transaction_type_id: transactionTypeId,
        giftCardTransactionPurchase:
          isLoad && invoice ? { purchased_by_user_id: invoice.userId, invoice: hosted } : null,
        giftCardTransactionInvoice:
          !isLoad && invoice ? { redeemed_by_user_id: invoice.userId, invoice: hosted } : null,
      };
    }),
  ),

  post('user/gift-cards/get-promotion-for-gift-card-purchase', { giftCardId: 'text' }, ({ data, body }) => {
    const { promotionId } = findCard(data, body.giftCardId);
    return data.tables.giftCardPromotion?.find(({ id }) => id === promotionId);
  }),

  post('user/gift-cards/resend-gift-card', { id: 'text', email: 'text' }, ({ data, user, body }) => {
    const card = findCard(data, body.id);
    if (card.purchasedBy !== user.external_id__c) {
      throw new Refusal('BAD_REQUEST', 'Only the buyer can send a gift card again.', 403);
    }
    card.recipientEmail = body.email;
    return { emailSent: mailGiftCard(data, card), card: describeCard(card) };
  }),

  post('user/gift-cards/redeem-gift-card', { code: 'text' }, ({ data, user, body: { code } }) => {
    const card = found(
      data.giftCards.find(({ giftCardCode, voidedOn }) => giftCardCode === code && !voidedOn),
      EErrorId.GiftCardNotFound,
      'We do not know this gift card.',
    );
    if (card.redeemedOn) {
      throw new Refusal(EErrorId.GiftCardAlreadyRedeemed, 'This gift card has been redeemed already.');
    }
    const value = card.balanceInCents;
    if (value <= 0) throw new Refusal(EErrorId.GiftCardBalanceZeroOrNegative, 'The gift card is empty.');

    changeBalance(card, 0 - value, 'RedeemedToApp');
    card.redeemedBy = user.external_id__c;
    card.redeemedOn = new Date().toISOString();
    changeWallet(data, user.external_id__c, value, { category: EWalletTransactionCategory.GiftCardRedemption });
    return { value_in_cents: value };
  }),
];

function findCard({ giftCards }: SandboxData, id: string) {
  const card = giftCards.find(({ giftCardId }) => String(giftCardId) === id);
  return found(card, EErrorId.GiftCardNotFound, `No gift card ${id}.`);
}

function describeCard(card: SandboxGiftCard) {
  return {
    id: String(card.giftCardId),
    code: card.giftCardCode,
    value_in_cents: getOriginalBalance(card),
    balance_in_cents: card.balanceInCents,
    created: card.created,
    recipient_email: card.recipientEmail,
    purchased_by_user_external_id: card.purchasedBy,
    redeemed_by_user_external_id: card.redeemedBy,
    redeemed_on: card.redeemedOn,
  };
}
