import { EIntervalType, type Invoice, toCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import { CheckoutScreenCard } from '@/features/checkout/items/CheckoutScreenCard';
import { EkPriceRow } from '@/features/checkout/price-rows/EkPriceRow';
import { AccountCreditsRow, AmountDueRow, TaxPriceRow } from '@/features/checkout/price-rows/invoiceRows';
import type { ProductPrice } from '@/features/products/Product';
import { getPeriodEndLabel, getProratedDueLabel } from '@/features/products/prices/periodLabels';
import { EkSeparator } from '@/ui';
import type { InvoicePreview } from './useAccountSharingInvoiceGlobal';
import { useCalculateSharedAccountSubscriptionCostGlobal } from './userCosts';

interface AccountSharingTotalCardProps {
  invoiceState: InvoicePreview;
  price: ProductPrice;
  /** After the addition. */
  numberOfUsers: number;
  isChargePerUser: boolean;
}

/** What is due now, and what the membership costs from the next period on. */
export function AccountSharingTotalCard({
  invoiceState: { loading, invoice, appliedCredits },
  ...members
}: AccountSharingTotalCardProps) {
  const total = useCalculateSharedAccountSubscriptionCostGlobal(members);

  return (
    <CheckoutScreenCard testID={TEST_IDS.AccountSharingCheckout_AccountSharingTotalCard} loading={loading || !invoice}>
      <NewMonthlyPaymentRow invoice={invoice} total={total} isMonthly={isMonthly(members.price)} />
      <EkSeparator style={{ width: '100%' }} />
      <AdditionalUsersRow invoice={invoice} subtotal={invoice?.subtotal ?? 0} />
      <EkSeparator style={{ width: '100%' }} />
      <TaxPriceRow tax={invoice?.tax ?? 0} />
      <AccountCreditsRow appliedBalance={appliedCredits} />
      <AmountDueRow amount={invoice?.amount_due ?? 0} />
    </CheckoutScreenCard>
  );
}

const isMonthly = ({ interval_type, interval_count }: ProductPrice) =>
  interval_type === EIntervalType.MONTH && interval_count === 1;

type BilledInvoice = Pick<Invoice, 'lines' | 'subscription_proration_date'> | null;

/** Amounts are in cents. */
export function NewMonthlyPaymentRow({
  invoice,
  total,
  isMonthly = true,
}: {
  invoice: BilledInvoice;
  total: number;
  isMonthly?: boolean;
}) {
  return (
    <EkPriceRow
      left={{
        text: isMonthly ? 'New Monthly payment' : 'New payment',
        isBold: true,
        label: getPeriodEndLabel(invoice),
      }}
      right={{ text: toCurrency(total) }}
    />
  );
}

export function AdditionalUsersRow({ invoice, subtotal }: { invoice: BilledInvoice; subtotal: number }) {
  return (
    <EkPriceRow
      left={{ text: 'Additional Users', isBold: true, label: `Prorated for ${getProratedDueLabel(invoice)}` }}
      right={{ text: toCurrency(subtotal) }}
    />
  );
}
