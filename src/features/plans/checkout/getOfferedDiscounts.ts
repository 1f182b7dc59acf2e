import type { StripeSubscription, TenantInformation } from '@/core';
import type { ProductPrice } from '@/features/products/Product';

interface DiscountedPurchase {
  selectedPrice: ProductPrice;
  /** The membership that is changed. */
  existingSubscription?: StripeSubscription;
  isUpgrade: boolean;
  isMigrating: boolean;
  isSubscriptionUpgradeDeal: boolean;
  /** Less than a whole period is billed. */
  isProrated: boolean;
  tenant: Pick<TenantInformation, 'referral_discount__c' | 'anchor_billing_date_to_first_of_month'> | null;
}

/** What customers may still take off the price of a membership. */
export function getOfferedDiscounts(purchase: DiscountedPurchase) {
  if (purchase.selectedPrice.prepaid_price_in_cents != null) return { promoCode: false, referralCode: false };
  return { promoCode: takesPromoCode(purchase), referralCode: takesReferralCode(purchase) };
}

function takesPromoCode({ tenant, existingSubscription, ...purchase }: DiscountedPurchase) {
  if (purchase.isSubscriptionUpgradeDeal) return true;
  // The server puts a code on the present plan at once, and leaves it there when a change that lies ahead is taken back.
  if (existingSubscription) return false;
  return !purchase.isUpgrade && !purchase.isProrated && !tenant?.anchor_billing_date_to_first_of_month;
}

function takesReferralCode({ tenant, existingSubscription, isMigrating }: DiscountedPurchase) {
  return !isMigrating && !existingSubscription && (tenant?.referral_discount__c ?? 0) > 0;
}
