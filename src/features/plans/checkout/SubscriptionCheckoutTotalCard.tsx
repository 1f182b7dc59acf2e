import { calculateTieredAmount, type Invoice, toCurrency } from '@/common';
import { type StripeSubscription, useOnChange } from '@/core';
import { CheckoutScreenCard } from '@/features/checkout/items/CheckoutScreenCard';
import { EkPriceRow } from '@/features/checkout/price-rows/EkPriceRow';
import { AmountDueRow } from '@/features/checkout/price-rows/invoiceRows';
import {
  ExistingSubAmountDueSection,
  NewSubAmountDueSection,
  SubscriptionSubtotalSection,
} from '@/features/checkout/subscription-totals/subscriptionSections';
import { TotalSection } from '@/features/checkout/totals/totalSections';
import { EkSeparator } from '@/ui';
import { findPlanItem } from './findPlanItem';
import { type InitialCodes, usePaymentScreenContext } from './PaymentScreenContext';
import { isFixedCouponAppliedToSubscription } from './subscriptionCoupons';
import { useCalculateCheckoutSummary } from './useCalculateCheckoutSummary';

/** What the membership costs, and what of it is due now. */
export function SubscriptionCheckoutTotalCard(initialCodes: InitialCodes) {
  const { invoice, loading, handleInitialValidation } = usePaymentScreenContext();

  // A promo code may ask for a minimum, so the price has to be there first.
  useOnChange(() => {
    if (invoice) handleInitialValidation(initialCodes);
  }, [!!invoice]);

  return (
    <CheckoutScreenCard loading={loading || !invoice}>{invoice && <Totals invoice={invoice} />}</CheckoutScreenCard>
  );
}

function Totals({ invoice }: { invoice: Invoice }) {
  const { isSubscriptionUpgradeDeal, existingSubscription } = usePaymentScreenContext();
  if (isSubscriptionUpgradeDeal) return <SubscriptionUpgradeDealCheckoutCard />;
  return existingSubscription ? (
    <ExistingPlanCheckoutCard invoice={invoice} existingSubscription={existingSubscription} />
  ) : (
    <NewPlanCheckoutCard invoice={invoice} />
  );
}

function NewPlanCheckoutCard({ invoice }: { invoice: Invoice }) {
  const { billingCycleAnchor } = usePaymentScreenContext();
  const summary = useCalculateCheckoutSummary(invoice);

  return (
    <>
      <SubscriptionSubtotalSection
        invoice={invoice}
        calculateCheckoutSummary={summary}
        isProrated={summary.isProrated}
      />
      <TotalSection total={summary.totalWithDiscounts} tax={summary.tax} />
      <NewSubAmountDueSection
        appliedBalance={summary.appliedBalance}
        calculatedTotal={summary.calculatedTotal}
        billingCycleAnchor={billingCycleAnchor}
        amountDue={billingCycleAnchor ? 0 : summary.calculatedTotal}
      />
    </>
  );
}

type ExistingPlanCheckoutCardProps = { invoice: Invoice; existingSubscription: StripeSubscription };

function ExistingPlanCheckoutCard({ invoice, existingSubscription }: ExistingPlanCheckoutCardProps) {
  const { selectedPrice, currentPrice, isDowngrade, currentPeriodEnd } = usePaymentScreenContext();
  const summary = useCalculateCheckoutSummary(invoice);
  const quantity = findPlanItem(existingSubscription, currentPrice)?.quantity ?? 1;

  return (
    <>
      <SubscriptionSubtotalSection
        invoice={invoice}
        calculateCheckoutSummary={summary}
        // A smaller plan begins with a whole period.
        isProrated={!isDowngrade && calculateTieredAmount(selectedPrice, quantity) !== invoice.subtotal}
        isFixedCouponApplied={isFixedCouponAppliedToSubscription(existingSubscription)}
      />
      <TotalSection total={summary.totalWithDiscounts} tax={summary.tax} />
      <ExistingSubAmountDueSection
        appliedBalance={summary.appliedBalance}
        calculatedTotal={summary.calculatedTotal}
        isDowngrade={isDowngrade}
        currentPeriodEnd={currentPeriodEnd}
        amountDue={isDowngrade ? 0 : summary.calculatedTotal}
      />
    </>
  );
}

/** The deal costs nothing now, whatever the membership costs from the next period on. */
function SubscriptionUpgradeDealCheckoutCard() {
  return (
    <>
      <EkPriceRow left={{ text: 'Subtotal' }} right={{ text: toCurrency(0) }} />
      <EkSeparator style={{ width: '100%', marginVertical: 8 }} />
      <AmountDueRow amount={0} />
    </>
  );
}
