import { SUBSCRIPTION_METADATA_KEYS as KEYS } from '@/common/unconfirmed';
import { SubscriptionMetadata } from './SubscriptionMetadata';

test.each([
  ['no metadata', undefined, { autoCancel: {} }],
  [
    'a free membership for good',
    { [KEYS.fixedPrice]: '0', [KEYS.fixedPriceForever]: 'true' },
    { coupon: { fixedPrice: 0, expiration: { forever: true } }, autoCancel: {} },
  ],
  [
    'dates, one of them unreadable',
    { [KEYS.cancelDate]: '1700000000', [KEYS.pauseEffectiveDate]: 'soon' },
    { autoCancel: { cancelDate: new Date('2023-11-14T22:13:20Z') } },
  ],
])('what is noted on a membership: %s', (_, metadata, expected) =>
  expect(SubscriptionMetadata.parse(metadata)).toEqual(expected),
);
