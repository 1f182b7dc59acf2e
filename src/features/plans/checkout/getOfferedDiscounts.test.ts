import { createSubscription } from '@sandbox/data/accounts';
import { createProducts } from '@sandbox/data/products';
import type { ProductPrice } from '@/features/products/Product';
import { getOfferedDiscounts } from './getOfferedDiscounts';

const price = createProducts()[0]?.prices[0] as ProductPrice;
const member = createSubscription(price);

const purchase = {
  selectedPrice: price,
  isUpgrade: false,
  isMigrating: false,
  isSubscriptionUpgradeDeal: false,
  isProrated: false,
  tenant: { referral_discount__c: 5, anchor_billing_date_to_first_of_month: false },
};

test.each<[string, Partial<Parameters<typeof getOfferedDiscounts>[0]>, string]>([
  ['a new membership', {}, 'promo and referral'],
  ['a term that is paid at once', { selectedPrice: { ...price, prepaid_price_in_cents: 0 } }, 'nothing'],
  ['a part of a period', { isProrated: true }, 'referral'],
  ['a tenant who rewards no referrals', { tenant: { ...purchase.tenant, referral_discount__c: 0 } }, 'promo'],
  ['a membership from the earlier system', { isMigrating: true }, 'promo'],
  ['a smaller plan, which begins later', { existingSubscription: member }, 'nothing'],
  ['a larger plan', { existingSubscription: member, isUpgrade: true }, 'nothing'],
  [
    'a deal for a larger plan',
    { existingSubscription: { ...member, discount: {} }, isUpgrade: true, isSubscriptionUpgradeDeal: true },
    'promo',
  ],
])('%s takes %s', (_name, changes, expected) => {
  const { promoCode, referralCode } = getOfferedDiscounts({ ...purchase, ...changes });
  expect([promoCode && 'promo', referralCode && 'referral'].filter(Boolean).join(' and ') || 'nothing').toBe(expected);
});
