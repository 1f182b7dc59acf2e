import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { changeBalance, giftCard, mailGiftCard, type SandboxGiftCard } from '@sandbox/billing/giftCards';
import { createInvoice, getPaidInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import type { SandboxData } from '@sandbox/data/createData';
import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, EGiftCardPurchaseType, type EGiftCardTypeId, EProductCategory } from '@/common';

const PRICE = { value: { type: 'text', value: 'number' }, 'promotionId?': 'number', 'locationId?': 'text' } as const;
const SOLD = { invoiceId: 'text', giftCardType: 'number' } as const;

/** A card is there, or has its money, once its invoice is paid. */
export const giftCardSales: Resource = [
  post(
    'user/gift-cards/create-purchase',
    {
      ...PRICE,
      paymentType: 'number',
      purchaseType: 'text',
      giftCardType: 'number',
      'giftCardCode?': 'text',
      'recipientName?': 'text',
      'recipientEmail?': 'text',
      'recipientMessage?': 'text',
    },
    call => {
      const { purchaseType, giftCardType, giftCardCode, recipientEmail } = call.body;
      const isDigital = purchaseType === EGiftCardPurchaseType.Digital;
      if (isDigital && !recipientEmail) {
        throw new Refusal(EErrorId.GiftCardRecipientEmailMissing, 'A digital card needs an email address.');
      }
      if (isDigital === Boolean(giftCardCode)) {
        throw new Refusal('BAD_REQUEST', 'A physical card has a code, and a digital one gets it.');
      }
      return sell(call, { giftCardType, giftCardCode, recipientEmail });
    },
  ),

  post(
    'user/gift-cards/create-reload',
    { ...PRICE, giftCardData: { giftCardId: 'anything', giftCardCode: 'text', giftCardTypeId: 'number' } },
    call => {
      const { giftCardCode, giftCardTypeId } = call.body.giftCardData;
      findCard(call.data, giftCardCode);
      return sell(call, { giftCardType: giftCardTypeId, giftCardCode });
    },
  ),

  post('user/gift-cards/get-purchase', SOLD, ({ data, user, body }) => {
    const invoice = getPaidInvoice(data, user.external_id__c, body.invoiceId);
    const known = data.giftCards.find(wasLoadedBy(invoice));
    const card = known ?? issueCard(data, invoice);
    const isMailed = known ? wasMailed(data, known) : mailGiftCard(data, card);
    return { giftCardCode: card.giftCardCode, recipientEmail: isMailed ? card.recipientEmail : '' };
  }),

  post('user/gift-cards/get-reload', SOLD, ({ data, user, body }) => {
    const invoice = getPaidInvoice(data, user.external_id__c, body.invoiceId);
    const { giftCardCode, value } = readItem(invoice);
    const card = findCard(data, giftCardCode);
    if (!wasLoadedBy(invoice)(card)) changeBalance(card, value, 'LoadedFromPurchase', invoice.id);
    return { giftCardCode };
  }),
];

interface Sale {
  value: { type: string; value: number };
  promotionId?: number | null;
}

function sell({ data, user, body: { value, promotionId } }: Call<Sale>, details: Record<string, unknown>) {
  const promotion = promotionId ? findPromotion(data, promotionId) : undefined;
  const isRight = promotion ? value.value === promotion.purchase_price_cents : value.value >= 100;
  if (value.type !== 'Cents' || !Number.isInteger(value.value) || !isRight) {
    throw new Refusal(EErrorId.GiftCardPurchaseInvalidAmount, `${value.value} ${value.type} is not the price.`);
  }
  const item = { value: promotion?.value_cents ?? value.value, promotionId, ...details };
  const invoice = createInvoice(
    data,
    user.external_id__c,
    [
      {
        type: EProductCategory.GiftCardPurchase,
        label: 'Gift Card',
        amount: value.value,
        metadata: { giftCard: JSON.stringify(item) },
      },
    ],
    { usesWallet: false },
  );
  return describeInvoice(data, invoice);
}

interface SoldItem {
  value: number;
  promotionId: number | null;
  giftCardType: EGiftCardTypeId;
  giftCardCode: string;
  recipientEmail: string | null;
}

function readItem({ items }: SandboxInvoice): SoldItem {
  return JSON.parse(items[0]?.metadata?.giftCard ?? '{}');
}

function issueCard(data: SandboxData, invoice: SandboxInvoice) {
  const { value, giftCardType, giftCardCode, recipientEmail, promotionId } = readItem(invoice);
  const card = giftCard(
    data.giftCards.length + 1,
    giftCardCode ?? `GC${Math.random().toString(36).slice(2, 10).toUpperCase()}`,
    0,
    { giftCardTypeId: giftCardType, purchasedBy: invoice.userId, recipientEmail, promotionId, transactions: [] },
  );
  changeBalance(card, value, 'LoadedFromPurchase', invoice.id);
  data.giftCards.push(card);
  return card;
}

const wasLoadedBy =
  ({ id }: SandboxInvoice) =>
  ({ transactions }: SandboxGiftCard) =>
    transactions.some(({ invoiceId, amountInCents }) => invoiceId === id && amountInCents > 0);

const wasMailed = ({ reports }: SandboxData, { giftCardCode }: SandboxGiftCard) =>
  reports.giftCardEmails.some(({ code }) => code === giftCardCode);

function findCard({ giftCards }: SandboxData, code: string) {
  const card = giftCards.find(({ giftCardCode }) => giftCardCode === code);
  return found(card, EErrorId.GiftCardNotFound, `No gift card ${code}.`);
}

function findPromotion({ tables }: SandboxData, promotionId: number) {
  const promotion = tables.giftCardPromotion?.find(({ id }) => id === promotionId);
  return found(promotion, EErrorId.GiftCardPromotionNotFound, `No promotion ${promotionId}.`) as {
    value_cents: number;
    purchase_price_cents: number;
  };
}
