import { TEST_IDS } from '@/core';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import {
  AccountCreditsRow,
  AmountDueRow,
  OldGiftCardPriceRow,
  PreTaxAmountRow,
  SurchargeRow,
  TaxPriceRow,
  TipRow,
  TotalRow,
} from '@/features/checkout/price-rows/invoiceRows';
import { PromoPriceRowOld } from '@/features/checkout/price-rows/PromoPriceRowOld';
import { EkSeparator } from '@/ui';
import { MobileAppDiscountsRow, PPWSubtotalRow, PrepaidWashRow } from './payPerWashRows';
import { useStoredWashState } from './StoredWashStateProvider';
import type { TotalCardData } from './useTotalCardData';

// The parts of a total, from top to bottom. All amounts are in cents.

type PPWSubtotalSectionProps = {
  payPerWashTotalCard: TotalCardData;
  discounts?: number | null;
  discountsLabel?: string | null;
  surchargeAmount: number;
  surchargePercent: number;
};

export function PPWSubtotalSection({
  payPerWashTotalCard: { subtotal, couponAppliedDiscounts, storedWashPromotionDiscount, tipAmount, preTaxAmount, tax },
  discounts,
  discountsLabel,
  surchargeAmount,
  surchargePercent,
}: PPWSubtotalSectionProps) {
  const [{ storedWashApplied, washTypeName }] = useStoredWashState();
  return (
    <>
      <PPWSubtotalRow subtotal={subtotal} />
      <MobileAppDiscountsRow amount={discounts} label={discountsLabel} />
      <PromoPriceRowOld discount={couponAppliedDiscounts} />
      {/* A wash that couldn't be taken off again still counts. */}
      {(storedWashApplied || storedWashPromotionDiscount > 0) && (
        <PrepaidWashRow washTypeName={washTypeName} discount={storedWashPromotionDiscount} />
      )}
      {surchargeAmount > 0 && <SurchargeRow surchargeAmount={surchargeAmount} surchargePercent={surchargePercent} />}
      {tipAmount !== 0 && <TipRow tipAmount={tipAmount} />}
      {subtotal !== preTaxAmount && <PreTaxAmountRow amount={preTaxAmount} tax={tax} />}
      <EkSeparator testID={TEST_IDS.PayPerWashSections_EkSeparator} style={SEPARATOR} />
    </>
  );
}

export function TotalSection({ tax, total }: { tax: number; total: number }) {
  return (
    <>
      <TaxPriceRow tax={tax} />
      <TotalRow amount={total} marginTop={tax <= 0} />
      <EkSeparator testID={TEST_IDS.SharedSections_EkSeparator} style={SEPARATOR} />
    </>
  );
}

type AmountDueSectionProps = {
  amountDue: number;
  invoiceAppliedCredits: number;
  appliedGiftCardStates: AppliedGiftCardState[];
};

export function AmountDueSection({ amountDue, invoiceAppliedCredits, appliedGiftCardStates }: AmountDueSectionProps) {
  return (
    <>
      {appliedGiftCardStates.map(({ amount, giftCardData }) => (
        <OldGiftCardPriceRow
          key={`${giftCardData.giftCardTypeId} ${giftCardData.giftCardId}`}
          amount={amount}
          code={giftCardData.giftCardCode}
        />
      ))}
      <AccountCreditsRow appliedBalance={invoiceAppliedCredits} />
      <AmountDueRow amount={amountDue} />
    </>
  );
}

const SEPARATOR = { width: '100%', marginVertical: 8 } as const;
