import { useLineItemNames } from '@/features/checkout/price-rows/useLineItemNames';
import { ZudCard, ZudContainer, ZudDivider, ZudText } from '@/ui';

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

type DetailRowProps = { label: string; value: string; color?: 'black' | 'grayDark' | 'info'; isSum?: boolean };

function DetailRow({ label, value, color = 'black', isSum }: DetailRowProps) {
  const Text = isSum ? ZudText.BodyLg : ZudText.BodyMd;
  const look = { color, fontWeight: isSum ? 'bold' : 'normal' } as const;
  return (
    <ZudContainer flexDirection="row" justifyContent="space-between" gap={2}>
      <Text {...look} style={{ flexShrink: 1 }}>
        {label}
      </Text>
      <Text {...look}>{value}</Text>
    </ZudContainer>
  );
}
