import { formatCurrency, toCurrency } from '@/common';
import { toAppliedBalance } from '@/features/checkout/price-rows/amountTexts';
import { DetailRow } from '@/features/checkout/price-rows/DetailRow';
import { useLineItemNames } from '@/features/checkout/price-rows/useLineItemNames';
import { ZudCard, ZudDivider, ZudText } from '@/ui';

type GiftCardPurchaseSummaryCardProps = {
  /** What the card is worth, in dollars. */
  value: number;
  /** In dollars. */
  discount?: number;
  /** In cents. */
  surchargeAmount: number;
  surchargePercent?: number;
  /** In cents. Below 0 for a credit that is used up, above 0 for a debt that is added. */
  appliedBalance: number;
  /** In cents. */
  amountDue: number;
  /** What a reloaded card is worth then, in dollars. */
  reloadedBalanceInDollars?: number;
};

export function GiftCardPurchaseSummaryCard({
  value,
  discount,
  surchargeAmount,
  surchargePercent = 0,
  appliedBalance,
  amountDue,
  reloadedBalanceInDollars,
}: GiftCardPurchaseSummaryCardProps) {
  const names = useLineItemNames();
  return (
    <ZudCard padding={4} gap={2}>
      <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
        Order Summary
      </ZudText.BodyLg>
      <DetailRow label="Gift Card Value" value={formatCurrency(value)} />
      {!!discount && <DetailRow label="Discount" value={`(${formatCurrency(discount)})`} color="grayDark" />}
      {surchargeAmount > 0 && (
        <DetailRow label={names.getSurcharge(surchargePercent)} value={toCurrency(surchargeAmount)} />
      )}
      {appliedBalance !== 0 && (
        <DetailRow label={`${names.wallet} Balance Applied`} value={toAppliedBalance(appliedBalance)} />
      )}
      <ZudDivider />
      <DetailRow label="Total Due Today" value={toCurrency(amountDue)} isSum />
      {!!reloadedBalanceInDollars && (
        <DetailRow label="Reloaded Gift Card Balance" value={formatCurrency(reloadedBalanceInDollars)} />
      )}
    </ZudCard>
  );
}
