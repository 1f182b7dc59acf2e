import { formatCurrency } from '@/common';
import {
  type DenominationCount,
  getDollarAmountFromDenominationCounts,
  getTotalCountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { ZudContainer } from '@/ui';
import { AmountLine } from './CashBreakdownCard';

interface CashTotalsProps {
  counts: DenominationCount[];
  /** Left out where coins are among them: "Total Bills to Deposit:". */
  billsLabel?: string;
  billsUnit?: string;
  valueLabel?: string;
}

/** How much the chosen bills and coins are. */
export function CashTotals({ counts, billsLabel, billsUnit = 'Bills', valueLabel = 'Total Value:' }: CashTotalsProps) {
  return (
    <ZudContainer backgroundColor="gray200" borderRadius="md" padding={4} gap={2}>
      {billsLabel && (
        <AmountLine label={billsLabel} amount={`${getTotalCountFromDenominationCounts(counts)} ${billsUnit}`} />
      )}
      <AmountLine
        label={valueLabel}
        amount={formatCurrency(getDollarAmountFromDenominationCounts(counts))}
        color="successDark"
      />
    </ZudContainer>
  );
}
