import { toDollars } from '@/common';
import { toDollarDeduction } from './amountTexts';
import { PriceRow, type PriceRowProps } from './PriceRow';
import { useLineItemNames } from './useLineItemNames';

// What the customer has put on an invoice and can take off again. All amounts are in cents.

type AdjustmentRowProps<Own> = Own &
  Pick<PriceRowProps, 'colorType' | 'isCard' | 'loading' | 'testID'> & { handleRemove?: () => unknown };

export function GiftCardPriceRow({
  amount,
  code,
  handleRemove,
  ...row
}: AdjustmentRowProps<{ amount: number; code: string }>) {
  return (
    <PriceRow
      {...row}
      leftText={`Gift Card (${code})`}
      rightText={toDollarDeduction(amount)}
      bold
      removeRow={handleRemove}
    />
  );
}

export function PromoPriceRow({
  label,
  discount,
  handleRemove,
  ...row
}: AdjustmentRowProps<{ label: string; discount: number }>) {
  return <PriceRow {...row} leftText={label} rightText={toDollarDeduction(discount)} bold removeRow={handleRemove} />;
}

export function TipPriceRow({
  amount,
  label,
  handleRemove,
  ...row
}: AdjustmentRowProps<{ amount: number; label?: string | null }>) {
  return <PriceRow {...row} leftText={label || 'Tip'} rightText={toDollars(amount)} bold removeRow={handleRemove} />;
}

export function WalletBalancePriceRow({
  appliedBalance,
  bold,
  handleRemove,
  ...row
}: AdjustmentRowProps<{ appliedBalance: number; bold?: boolean }>) {
  const names = useLineItemNames();
  return (
    appliedBalance !== 0 && (
      <PriceRow
        {...row}
        leftText={`${names.wallet} Balance Applied`}
        rightText={toDollarDeduction(appliedBalance)}
        bold={bold}
        removeRow={handleRemove}
      />
    )
  );
}
