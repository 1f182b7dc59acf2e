import { type Invoice, toCurrency } from '@/common';
import { toDeduction } from '@/features/checkout/price-rows/amountTexts';
import { EkPriceRow } from '@/features/checkout/price-rows/EkPriceRow';
import {
  AddRemoveReferralCodeButton,
  type AddRemoveReferralCodeButtonProps,
} from '@/features/checkout/referral-codes/AddRemoveReferralCodeButton';
import { getProratedDueLabel } from '@/features/products/prices/periodLabels';

// The lines of a membership's total. All amounts are in cents.

/** What the customer has paid for a plan that ends early. */
export function InvoiceLineItemCreditRow({ credits, bold }: { credits: number; bold?: boolean }) {
  return (
    credits > 0 && (
      <EkPriceRow
        left={{ text: 'Prorated credit for unused time', isBold: bold }}
        right={{ text: toDeduction(credits) }}
      />
    )
  );
}

type SubscriptionPriceSubtotalRowProps = {
  subtotalWithoutLineItemCredits: number;
  /** The preview of what will be billed. */
  invoice?: Invoice | null;
  isProrated?: boolean;
  isFixedCouponApplied?: boolean;
};

export function SubscriptionPriceSubtotalRow({
  subtotalWithoutLineItemCredits,
  invoice,
  isProrated,
  isFixedCouponApplied,
}: SubscriptionPriceSubtotalRowProps) {
  const prorated = isProrated ? `Prorated for ${getProratedDueLabel(invoice)}` : undefined;
  return (
    <EkPriceRow
      left={{ text: 'Subtotal', isBold: true, label: isFixedCouponApplied ? 'With applied coupon' : prorated }}
      right={{ text: toCurrency(subtotalWithoutLineItemCredits), isBold: true }}
    />
  );
}

export function TotalPreTaxPriceRow({ total }: { total: number }) {
  return <EkPriceRow left={{ text: 'Total Pretax', isBold: true }} right={{ text: toCurrency(total) }} />;
}

export function DueNextBillingDateRow({
  calculatedTotal,
  nextBillingDate,
}: {
  calculatedTotal: number;
  nextBillingDate: string;
}) {
  return (
    <EkPriceRow
      left={{ text: `Due on ${nextBillingDate}`, isBold: true }}
      right={{ text: toCurrency(calculatedTotal) }}
    />
  );
}

type ReferralPriceRowProps = Omit<AddRemoveReferralCodeButtonProps, 'discount'> & { referralDiscount: number };

export function ReferralPriceRow({ referralDiscount, ...props }: ReferralPriceRowProps) {
  return <AddRemoveReferralCodeButton {...props} discount={referralDiscount} />;
}
