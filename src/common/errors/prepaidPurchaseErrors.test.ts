import { getPrepaidWashPurchaseDisplayError, handlePrepaidWashLimitExceededError } from './prepaidPurchaseErrors';

const counts = { purchaseLimit: 4, currentQuantity: 3, quantityPreviouslyPurchased: 2 };
const overLimit = { zud: true, id: 'PREPAID_PROMOTION_PURCHASE_LIMIT', message: 'Limit', data: counts };
const declined = { zud: true, id: 'STRIPE_CARD_ERROR', message: 'Your card was declined.', name: 'Card' };

const EXCEEDED = 'You have exceeded the purchase limit for this promotion.';
const UNKNOWN = 'There was an error trying to process your purchase, please contact an admin for support.';

test.each([
  [
    'the limit with its counts',
    overLimit,
    "You can't buy 3: this promotion is limited to 4 per customer, and you have already bought 2.",
  ],
  ['the limit with a count of 0', { ...overLimit, data: { ...counts, quantityPreviouslyPurchased: 0 } }, EXCEEDED],
  ['the limit without counts', { ...overLimit, data: undefined }, EXCEEDED],
  ['an error that speaks for itself', declined, 'Your card was declined.'],
  ['an error without a message', { ...declined, message: '' }, UNKNOWN],
  ['a lost connection', new Error('Network request failed'), UNKNOWN],
  ['nothing', undefined, UNKNOWN],
])('a purchase that failed with %s', (_, failure, message) =>
  expect(getPrepaidWashPurchaseDisplayError(failure).message).toBe(message),
);

test('the limit display keeps its own id for an error of another kind', () => {
  expect(handlePrepaidWashLimitExceededError(declined)).toEqual({
    message: EXCEEDED,
    id: 'PREPAID_PROMOTION_PURCHASE_LIMIT',
    name: 'Purchase Limit Exceeded',
  });
});
