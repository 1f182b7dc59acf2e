import {
  checkPurchaseLimit,
  completePrepaid,
  getWashBookBalance,
  listCodes,
  orderPrepaid,
} from '@sandbox/billing/prepaidPurchases';
import type { BodyOf } from '@sandbox/resources/BodyShape';
import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EPaymentTypeId, getNumberOfWashesTotal, getWashPromotionCostData, toCents } from '@/common';

const RECIPIENTS = [
  { firstName: 'text', 'lastName?': 'text', email: 'text', 'sendDate?': 'text', quantity: 'number', message: 'text' },
] as const;

const WASH_BOOK_ORDER = {
  promotionData: { washTypeId: 'text', promotionId: 'number', priceGroupId: 'number' },
  quantity: 'number',
  locationId: 'text',
  destination: 'text',
  paymentType: 'number',
} as const;

const LIMIT_CHECK = { quantity: 'number', promotionDetailId: 'number', email: 'text' } as const;

/** Wash books and prepaid plans, as they are sold. */
export const prepaidPromotions: Resource = [
  post(
    'anonymous/prepaid-wash-promotions/get',
    { locationId: 'text', 'brandId?': 'number' },
    ({ data }) => data.washBooks,
  ),
  post('anonymous/prepaid-wash-promotions/validate-purchase', LIMIT_CHECK, checkLimit),
  post('user/prepaid-wash-promotions/get-invoice', { ...WASH_BOOK_ORDER, recipients: RECIPIENTS }, call =>
    orderWashBook(call, call.body.recipients),
  ),
  // Staff load the washes onto cards, which nobody's name stands on.
  post(
    'attendant/prepaid-wash-promotions/get-invoice',
    { ...WASH_BOOK_ORDER, recipients: [{ quantity: 'number', code: 'text' }] },
    call => {
      const codes = new Set(listCodes(call.data).map(({ code }) => code));
      const cards = call.body.recipients.map(card => ({ ...card, firstName: 'Card', email: '' }));
      const used = cards.find(({ code }) => codes.has(code));
      if (used) throw new Refusal('BAD_REQUEST', `The card ${used.code} is in use.`);
      return orderWashBook(call, cards);
    },
  ),
  post('attendant/prepaid-wash-promotions/get-wash-book-balance', { code: 'text' }, ({ data, body }) =>
    getWashBookBalance(data, body.code),
  ),
  post('user/prepaid-wash-promotions/purchase', { invoiceId: 'text' }, complete),
  post('attendant/prepaid-wash-promotions/purchase', { invoiceId: 'text' }, complete),

  post('user/prepaid-plan-purchase/validate-purchase', LIMIT_CHECK, checkLimit),
  post(
    'user/prepaid-plan-purchase/create-purchase',
    {
      promotionId: 'number',
      productId: 'number',
      quantity: 'number',
      recipients: RECIPIENTS,
      locationId: 'text',
      purchaserZipCode: 'text',
      destination: 'text',
      paymentType: 'number',
    },
    ({ data, user, body: { promotionId, productId, quantity, recipients, destination, paymentType } }) => {
      assertCard(paymentType);
      const detail = found(
        data.planPromotions.find(({ prepaidPlanPromotion }) => prepaidPlanPromotion.id === promotionId),
        'NOT_FOUND',
        `There is no plan promotion ${promotionId}.`,
      );
      const { stripe_interval_id, interval_count, fixed_price_purchase_amount_in_cents } = detail.prepaidPlanPromotion;
      return orderPrepaid(data, {
        userId: user.external_id__c,
        detail,
        content: { productId, stripeIntervalId: stripe_interval_id, intervalCount: interval_count ?? 1 },
        quantity,
        toGiveOut: quantity,
        amount: fixed_price_purchase_amount_in_cents * quantity,
        recipients,
        destination,
      });
    },
  ),
  post('user/prepaid-plan-purchase/get-purchase', { invoiceId: 'text' }, complete),
];

function orderWashBook(
  { data, user, body }: Call<BodyOf<typeof WASH_BOOK_ORDER>>,
  recipients: Parameters<typeof orderPrepaid>[1]['recipients'],
) {
  const { promotionData, quantity, destination, paymentType } = body;
  assertCard(paymentType);
  const { promotionId, washTypeId } = promotionData;
  const washBook = found(
    data.washBooks.find(({ id }) => id === promotionId),
    'NOT_FOUND',
    `There is no wash book ${promotionId}.`,
  );
  const washType = found(
    data.washTypes.find(({ external_id__c }) => external_id__c === washTypeId),
    'NOT_FOUND',
    `There is no wash type ${washTypeId}.`,
  );
  return orderPrepaid(data, {
    userId: user.external_id__c,
    detail: washBook.prepaidPromotionDetail,
    content: { washTypeId: washType.id },
    quantity,
    toGiveOut: getNumberOfWashesTotal(quantity, washBook),
    amount: toCents(getWashPromotionCostData(quantity, washType, washBook)?.discountedPrice ?? 0),
    recipients,
    destination,
  });
}

function checkLimit({ data, body }: Call<{ quantity: number; promotionDetailId: number; email: string }>) {
  const details = [...data.washBooks.map(washBook => washBook.prepaidPromotionDetail), ...data.planPromotions];
  const detail = details.find(({ id }) => id === body.promotionDetailId);
  const user = data.users.find(({ email__c }) => email__c === body.email);
  return checkPurchaseLimit(
    data,
    found(detail, 'NOT_FOUND', `There is no promotion ${body.promotionDetailId}.`),
    user?.external_id__c,
    body.quantity,
  );
}

function complete({ data, user, body }: Call<{ invoiceId: string }>) {
  return completePrepaid(data, user.external_id__c, body.invoiceId);
}

function assertCard(paymentType: number) {
  if (paymentType !== EPaymentTypeId.Card) throw new Refusal('BAD_REQUEST', 'What is bought ahead is paid by card.');
}
