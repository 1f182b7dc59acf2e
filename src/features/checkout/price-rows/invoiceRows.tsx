import { toCurrency } from '@/common';
import { toAppliedBalance, toDeduction } from './amountTexts';
import { EkPriceRow } from './EkPriceRow';
import { NamedIcon } from './NamedIcon';
import { useLineItemNames } from './useLineItemNames';

// The lines of a total, from the price down to what is due. All amounts are in cents.

export function TaxPriceRow({ tax }: { tax: number }) {
  return tax > 0 && <EkPriceRow left={{ text: 'Taxes' }} right={{ text: toCurrency(tax) }} />;
}

/** Without a tax the amount before it says nothing new. */
export function PreTaxAmountRow({ amount, tax }: { amount: number; tax: number }) {
  return (
    tax > 0 && (
      <EkPriceRow left={{ text: 'Pre-Tax Amount', isBold: true }} right={{ text: toCurrency(amount), isBold: true }} />
    )
  );
}

type OldGiftCardPriceRowProps = { amount: number; code: string; bold?: boolean; handleRemove?: () => unknown };

export function OldGiftCardPriceRow({ amount, code, bold, handleRemove }: OldGiftCardPriceRowProps) {
  return (
    amount > 0 && (
      <EkPriceRow
        left={{ text: `Gift Card (${code})`, isBold: bold }}
        right={{ text: toDeduction(amount) }}
        removeRow={handleRemove}
      />
    )
  );
}

type AccountCreditsRowProps = {
  /** Below 0 for a credit that is used up, above 0 for a debt that is added. */
  appliedBalance: number;
  handleRemove?: () => unknown;
  marginTop?: number;
  bold?: boolean;
};

export function AccountCreditsRow({ appliedBalance, handleRemove, marginTop = 5, bold }: AccountCreditsRowProps) {
  const names = useLineItemNames();
  return (
    appliedBalance !== 0 && (
      <EkPriceRow
        left={{ text: `${names.wallet} Balance Applied`, isBold: bold }}
        right={{ text: toAppliedBalance(appliedBalance) }}
        removeRow={handleRemove}
        style={{ marginTop }}
      />
    )
  );
}

export function TipRow({ tipAmount = 0 }: { tipAmount?: number }) {
  return <EkPriceRow left={{ text: useLineItemNames().tip }} right={{ text: toCurrency(tipAmount) }} />;
}

type TipPriceRowWithRemoveProps = { tipAmount?: number; removeTip: () => unknown };

export function TipPriceRowWithRemove({ tipAmount = 0, removeTip }: TipPriceRowWithRemoveProps) {
  const { tip } = useLineItemNames();
  return (
    <EkPriceRow
      left={{ text: tip, custom: () => <NamedIcon icon="circle-multiple" name={tip} /> }}
      right={{ text: toCurrency(tipAmount) }}
      removeRow={removeTip}
    />
  );
}

export function SurchargeRow({
  surchargeAmount,
  surchargePercent,
}: {
  surchargeAmount: number;
  surchargePercent: number;
}) {
  const names = useLineItemNames();
  return (
    <EkPriceRow left={{ text: names.getSurcharge(surchargePercent) }} right={{ text: toCurrency(surchargeAmount) }} />
  );
}

export function TotalRow({ amount, marginTop }: { amount: number; marginTop?: boolean }) {
  return (
    <EkPriceRow
      left={{ text: 'Total', isBold: true }}
      right={{ text: toCurrency(amount), isBold: true }}
      style={{ marginTop: marginTop ? 12 : 5 }}
    />
  );
}

export function AmountDueRow({ amount }: { amount: number }) {
  return (
    <EkPriceRow
      left={{ text: 'Amount Due', isBold: true }}
      right={{ text: toCurrency(amount), isBold: true }}
      fontSize={16}
    />
  );
}
