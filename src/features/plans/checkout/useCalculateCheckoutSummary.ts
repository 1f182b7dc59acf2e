import { calculateSubscriptionCheckoutSummaryFromInvoice, type Invoice, toCents } from '@/common';
import { useBrandingContext } from '@/core';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';

/** What a membership comes to. The server's invoice doesn't know of the discount for a referral. */
export function useCalculateCheckoutSummary(invoice: Invoice | null | undefined) {
  const { referralCode } = usePlanSignup();
  const referralDiscount = useBrandingContext().info?.referral_discount__c ?? 0;
  return calculateSubscriptionCheckoutSummaryFromInvoice({
    invoice,
    referralDiscountInCents: referralCode ? toCents(referralDiscount) : 0,
  });
}
