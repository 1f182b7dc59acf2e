import type { ReactNode } from 'react';
import { type Invoice, toCents, toDollars } from '@/common';
import { useSurchargeFromInvoice } from '@/features/checkout/totals/surcharge';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { CheckoutDetailsCard } from './CheckoutDetailsCard';
import { PrepaidCheckoutLayout, type PrepaidPaymentProps } from './PrepaidCheckoutLayout';
import { PrepaidPromotionCard, type PromotionTile } from './PrepaidPromotionCard';

type PrepaidPromotionCheckoutProps = PrepaidPaymentProps & {
  promotion: PromotionTile;
  /** What the promotion saves, in dollars. */
  discount: number;
  isTablet: boolean;
  additionalContent?: ReactNode;
  showSurchargeAndTax?: boolean;
};

/** A promotion, what it costs, and the buttons to buy it at the counter. */
export function PrepaidPromotionCheckout({
  promotion,
  discount,
  isTablet,
  additionalContent,
  showSurchargeAndTax = true,
  ...payment
}: PrepaidPromotionCheckoutProps) {
  const details = useDetails(payment.invoice, discount, showSurchargeAndTax);

  return (
    <PrepaidCheckoutLayout {...payment}>
      <PrepaidPromotionCard promotion={promotion} size={isTablet ? 'md' : 'sm'} />
      {additionalContent}
      <CheckoutDetailsCard {...details} />
    </PrepaidCheckoutLayout>
  );
}

function useDetails(invoice: Invoice | null | undefined, discountInDollars: number, showSurchargeAndTax: boolean) {
  const { surchargeAmount, surchargePercent } = useSurchargeFromInvoice(invoice);
  const data = useTotalCardData(invoice);
  const surcharge = showSurchargeAndTax ? surchargeAmount : 0;
  const tax = showSurchargeAndTax ? data.tax : 0;
  const discounts = toCents(discountInDollars) + data.couponAppliedDiscounts;

  return {
    // Worked out from below, so that the rows add up also where surcharge and tax have none.
    subTotal: toDollars(data.total - tax - surcharge + discounts),
    totalDiscount: toDollars(discounts),
    ...(surcharge > 0 && { surchargeAmount: toDollars(surcharge), surchargePercent }),
    ...(tax > 0 && { tax: toDollars(tax) }),
    total: toDollars(data.total),
    amountDue: toDollars(data.amountDue),
  };
}
