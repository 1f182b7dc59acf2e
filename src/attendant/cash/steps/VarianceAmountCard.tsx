import { getVarianceFromDollarAmounts } from '@/features/cash-counts/cashAmounts';
import { CashBreakdownCard } from './CashBreakdownCard';

/** In dollars. */
export interface CountedAmounts {
  expectedDollarAmount: number;
  countedDollarAmount: number;
  /** What stays in a kiosk's recyclers, and isn't counted by hand. */
  recyclerTotalAmount?: number;
}

export function VarianceAmountCard({ expectedDollarAmount, countedDollarAmount, recyclerTotalAmount }: CountedAmounts) {
  return (
    <CashBreakdownCard
      firstValue={{ label: 'Counted Dollar Amount:', value: countedDollarAmount + (recyclerTotalAmount ?? 0) }}
      secondValue={{ label: 'Expected Dollar Amount:', value: expectedDollarAmount }}
      recyclerValue={
        recyclerTotalAmount === undefined ? undefined : { label: 'Recyclers Total:', value: recyclerTotalAmount }
      }
      finalValue={{
        label: 'Variance:',
        calcValue: (counted, expected) => getVarianceFromDollarAmounts(expected, counted),
      }}
    />
  );
}
