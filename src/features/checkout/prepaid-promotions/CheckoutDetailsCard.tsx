import { DetailRow } from '@/features/checkout/price-rows/DetailRow';
import { useLineItemNames } from '@/features/checkout/price-rows/useLineItemNames';
import { ZudCard, ZudDivider } from '@/ui';

/** Amounts as they are written. */
type CheckoutDetailsCardProps = {
  subTotal: string;
  totalDiscount: string;
  surchargeAmount?: string;
  surchargePercent?: number;
  tax?: string;
  total: string;
  amountDue: string;
};

export function CheckoutDetailsCard({
  subTotal,
  totalDiscount,
  surchargeAmount,
  surchargePercent,
  tax,
  total,
  amountDue,
}: CheckoutDetailsCardProps) {
  const names = useLineItemNames();
  return (
    <ZudCard padding={4} gap={2}>
      <DetailRow label="Sub-Total" value={subTotal} />
      <DetailRow label="Total Discount" value={`(${totalDiscount})`} color="grayDark" />
      {!!surchargeAmount && surchargePercent !== undefined && (
        <DetailRow label={names.getSurcharge(surchargePercent)} value={surchargeAmount} color="info" />
      )}
      {!!tax && tax !== '$0.00' && <DetailRow label="Taxes" value={tax} />}
      <ZudDivider />
      <DetailRow label="Total" value={total} isSum />
      <DetailRow label="Amount Due" value={amountDue} isSum />
    </ZudCard>
  );
}
