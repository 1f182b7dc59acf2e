import { EProductCategoryId } from '@/common/commerce/EProductCategoryId';
import { canApplyToSubscription } from './couponCategories';
import { ESubscriptionSource } from './ESubscriptionSource';
import { parseCouponMetadata } from './parseCouponMetadata';

const UNRESTRICTED = {
  CouponGroup: null,
  PriceGroupIds: null,
  LocationIds: null,
  Permission: null,
  AutoCancel: false,
  IsAdmin: false,
  FixedDiscount: false,
};

test.each([
  ['no metadata', undefined, UNRESTRICTED],
  ['a context that is no JSON', { Context: '{Type' }, UNRESTRICTED],
  ['a context that is a list', { Context: '["Type"]' }, UNRESTRICTED],
  ['flags in any letter case', { AutoCancel: ' TRUE ', IsAdmin: 'yes' }, { ...UNRESTRICTED, AutoCancel: true }],
  ['counts that are no numbers', { DeviceLimit: '3', MaxUserRedemptions: 'x' }, { ...UNRESTRICTED, DeviceLimit: 3 }],
  [
    'a context that claims what a key of its own decides',
    { Context: '{"AutoCancel":true,"LocationIds":[4],"Extra":1}' },
    { ...UNRESTRICTED, LocationIds: [4], Extra: 1 },
  ],
])('coupon metadata with %s', (_, metadata, expected) => expect(parseCouponMetadata({ metadata })).toEqual(expected));

test.each([
  [EProductCategoryId.Subscription, ESubscriptionSource.Unknown, true],
  [EProductCategoryId.SubscriptionLegacy, ESubscriptionSource.Legacy, true],
  [EProductCategoryId.SubscriptionLegacy, ESubscriptionSource.New, false],
  [EProductCategoryId.SubscriptionChange, ESubscriptionSource.Existing, true],
  [EProductCategoryId.SubscriptionNew, ESubscriptionSource.Unknown, false],
  [EProductCategoryId.WashType, ESubscriptionSource.New, false],
])('a coupon of category %s on a "%s" membership: %s', (category, source, applies) =>
  expect(canApplyToSubscription(category, source)).toBe(applies),
);
