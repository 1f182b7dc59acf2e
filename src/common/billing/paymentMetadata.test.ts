import { createPaymentInformationMetadata } from './createPaymentInformationMetadata';
import { createPaymentIntentMetadata } from './createPaymentIntentMetadata';

const SITE = { locationId: 'L1', accountId: 'A1' };

test.each([
  [
    { type: 'GIFT_CARD', appId: 'APP' },
    { type: 'GIFT_CARD', appId: 'APP', giftCard: '1', locationId: '', accountId: '' },
  ],
  [
    { ...SITE, type: 'PREPAID_PLAN', appId: 'APP', prepaidPlanPromotionId: 4, productId: 5 },
    { ...SITE, type: 'PREPAID_PLAN', appId: 'APP', prepaidPlanPromotionId: '4', productId: '5' },
  ],
  [
    { ...SITE, type: 'REMOTE_WASH', appId: 'KIOSK', kioskId: 7, checkoutId: 8 },
    { ...SITE, type: 'REMOTE_WASH', appId: 'KIOSK', kioskId: '7', checkoutId: '8', createdByAdminId: '' },
  ],
  [
    { ...SITE, type: 'MERCHANDISE', appId: 'KIOSK', createdByAdminId: 'U1' },
    { ...SITE, type: 'MERCHANDISE', appId: 'APP', createdByAdminId: 'U1' },
  ],
  [
    { ...SITE, type: 'SELF_SERVICE_WASH', kioskId: 7 },
    { ...SITE, type: 'SELF_SERVICE_WASH', appId: 'KIOSK', kioskId: '7', externalPaymentId: '' },
  ],
])('the metadata of a payment for %j', (information, metadata) =>
  expect(createPaymentInformationMetadata(information)).toEqual(metadata),
);

test.each([
  [{ type: 'REMOTE_WASH', appId: 'WEB_APP' }, 'LocationId is required for on site wash'],
  [{ ...SITE, type: 'ON_SITE_WASH', appId: 'WEB_APP' }, 'Invalid app ID: WEB_APP'],
  [{ type: 'DONATION', appId: 'APP' }, 'LocationId is required for donation'],
  [{ ...SITE, type: 'PREPAID_WASH', appId: 'APP', priceGroupId: 1 }, 'prepaidWashPromotionId is required'],
  [{ ...SITE, type: 'SUBSCRIPTION' }, 'Unknown stripe invoice type'],
])('a payment for %j is refused', (information, message) =>
  expect(() => createPaymentInformationMetadata(information)).toThrow(message),
);

test.each([
  ['nothing known', undefined, {}],
  ['a type of its own', { type: 'SUBSCRIPTION', appId: undefined, note: 'x' }, { type: 'SUBSCRIPTION', note: 'x' }],
  ['an invoice id of its own', { type: 'SUBSCRIPTION', invoiceId: 'old' }, { type: 'SUBSCRIPTION' }],
  ['a known type', { ...SITE, type: 'DONATION', note: 'x' }, { ...SITE, type: 'DONATION', createdByAdminId: '' }],
])('a card reader payment with %s still names its invoice and site', (_, information, rest) =>
  expect(createPaymentIntentMetadata(information, 'in_1', 'DUN')).toStrictEqual({
    ...rest,
    invoiceId: 'in_1',
    locationCode: 'DUN',
  }),
);
