import type { Invoice } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { PreTaxAmountRow, SurchargeRow, TipRow } from '@/features/checkout/price-rows/invoiceRows';
import { PromoPriceRowOld } from '@/features/checkout/price-rows/PromoPriceRowOld';
import { PPWSubtotalRow } from '@/features/checkout/totals/payPerWashRows';
import { useSurchargeFromInvoice } from '@/features/checkout/totals/surcharge';
import { AmountDueSection, TotalSection } from '@/features/checkout/totals/totalSections';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { EkSeparator, ZudCard } from '@/ui';

interface MerchandiseTotalCardProps {
  invoice: Invoice;
  appliedGiftCardStates: AppliedGiftCardState[];
}

export function MerchandiseTotalCard({ invoice, appliedGiftCardStates }: MerchandiseTotalCardProps) {
  const { subtotal, couponAppliedDiscounts, tipAmount, preTaxAmount, tax, ...sums } = useTotalCardData(invoice);
  const { hasSurcharge, ...surcharge } = useSurchargeFromInvoice(invoice);

  return (
    <ZudCard borderRadius="md" padding={4}>
      <PPWSubtotalRow subtotal={subtotal} />
      <PromoPriceRowOld discount={couponAppliedDiscounts} />
      {hasSurcharge && <SurchargeRow {...surcharge} />}
      {tipAmount !== 0 && <TipRow tipAmount={tipAmount} />}
      {subtotal !== preTaxAmount && <PreTaxAmountRow amount={preTaxAmount} tax={tax} />}
      <EkSeparator style={{ width: '100%', marginVertical: 8 }} />
      <TotalSection tax={tax} total={sums.total} />
      <AmountDueSection {...sums} appliedGiftCardStates={appliedGiftCardStates} />
    </ZudCard>
  );
}
