import type { Invoice, SubscriptionCheckoutSummary } from '@/common';
import { AccountCreditsRow, AmountDueRow, PreTaxAmountRow } from '@/features/checkout/price-rows/invoiceRows';
import { PromoPriceRowOld } from '@/features/checkout/price-rows/PromoPriceRowOld';
import { ReferralRow } from '@/features/checkout/referral-codes/ReferralRow';
import { EkSeparator } from '@/ui';
import { DueNextBillingDateRow, InvoiceLineItemCreditRow, SubscriptionPriceSubtotalRow } from './subscriptionRows';

// The parts of a membership's total. All amounts are in cents.

type SubscriptionSubtotalSectionProps = {
  calculateCheckoutSummary: SubscriptionCheckoutSummary;
  /** The preview of what will be billed. */
  invoice?: Invoice | null;
  isProrated?: boolean;
  isFixedCouponApplied?: boolean;
};

export function SubscriptionSubtotalSection({
  calculateCheckoutSummary: {
    subtotalWithoutLineItemCredits,
    promoDiscount,
    referralDiscount,
    lineItemCredits,
    preTaxAmount,
    tax,
  },
  ...subtotal
}: SubscriptionSubtotalSectionProps) {
  return (
    <>
      <SubscriptionPriceSubtotalRow {...subtotal} subtotalWithoutLineItemCredits={subtotalWithoutLineItemCredits} />
      <PromoPriceRowOld discount={promoDiscount} />
      <ReferralRow discount={referralDiscount} />
      <InvoiceLineItemCreditRow credits={lineItemCredits} />
      {preTaxAmount !== subtotalWithoutLineItemCredits && <PreTaxAmountRow amount={preTaxAmount} tax={tax} />}
      <EkSeparator style={{ width: '100%', marginVertical: 8 }} />
    </>
  );
}

type AmountDueProps = {
  /** Below 0 for wallet credit that is used up, above 0 for a debt that is added. */
  appliedBalance: number;
  /** What is charged, now or later. */
  calculatedTotal: number;
  /** What is charged now. */
  amountDue: number;
};

/** @param billingCycleAnchor When the first charge comes, in milliseconds since the epoch, unless that is now. */
export function NewSubAmountDueSection({
  appliedBalance,
  calculatedTotal,
  billingCycleAnchor,
  amountDue,
}: AmountDueProps & { billingCycleAnchor?: number | null }) {
  return (
    <>
      <AccountCreditsRow appliedBalance={appliedBalance} />
      {!!billingCycleAnchor && (
        <DueNextBillingDateRow
          calculatedTotal={calculatedTotal}
          nextBillingDate={new Date(billingCycleAnchor).toLocaleDateString()}
        />
      )}
      <AmountDueRow amount={amountDue} />
    </>
  );
}

/** A smaller plan begins, and is charged, when the present period ends. */
export function ExistingSubAmountDueSection({
  appliedBalance,
  calculatedTotal,
  amountDue,
  isDowngrade,
  currentPeriodEnd,
}: AmountDueProps & { isDowngrade?: boolean; currentPeriodEnd?: string | null }) {
  return (
    <>
      <AccountCreditsRow appliedBalance={appliedBalance} />
      {isDowngrade && !!currentPeriodEnd && (
        <DueNextBillingDateRow calculatedTotal={calculatedTotal} nextBillingDate={currentPeriodEnd} />
      )}
      <AmountDueRow amount={amountDue} />
    </>
  );
}
