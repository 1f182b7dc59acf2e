import { AmountLine } from '@/attendant/cash/steps/CashBreakdownCard';
import type { NoteConfig } from '@/attendant/cash/steps/NoteConfig';
import type { CountedAmounts } from '@/attendant/cash/steps/VarianceAmountCard';
import { formatCurrency } from '@/common';
import { getVarianceFromDollarAmounts } from '@/features/cash-counts/cashAmounts';
import {
  type DenominationCount,
  getCountOf,
  getDollarAmountFromDenominationCounts as getDollars,
} from '@/features/cash-counts/denominationCounts';
import { getDenominationName } from '@/features/cash-counts/denominations';
import { ZudCard, ZudContainer, ZudDivider, ZudNoteCard, ZudTable, ZudText } from '@/ui';

interface ReconcileKioskAllocationReviewProps extends CountedAmounts {
  countedDenominationCounts: DenominationCount[];
  cassetteDenominationCounts: DenominationCount[];
  cashboxDenominationCounts: DenominationCount[];
  transferDenominationCounts: DenominationCount[];
  headerNoteCardConfig: NoteConfig;
}

/** Where each counted bill goes, before it counts. */
export function ReconcileKioskAllocationReview({
  countedDenominationCounts: counted,
  cassetteDenominationCounts: cassette,
  cashboxDenominationCounts: cashbox,
  transferDenominationCounts: transfer,
  headerNoteCardConfig,
  expectedDollarAmount,
  countedDollarAmount,
  recyclerTotalAmount,
}: ReconcileKioskAllocationReviewProps) {
  const allocated = getDollars([...cassette, ...cashbox, ...transfer]);
  const variance = getVarianceFromDollarAmounts(expectedDollarAmount, countedDollarAmount + (recyclerTotalAmount ?? 0));

  return (
    <ZudContainer gap={4}>
      <ZudNoteCard {...headerNoteCardConfig} colorType="success" icon="information" />
      {allocated !== countedDollarAmount && (
        <ZudNoteCard
          colorType="error"
          icon="alert"
          header="Allocation Mismatch"
          body={`The total counted amount (${formatCurrency(countedDollarAmount)}) does not match the sum of allocations (${formatCurrency(allocated)}). Please review your allocations in previous steps.`}
        />
      )}
      <Heading>Allocation Summary</Heading>
      <ZudTable
        data={counted}
        keyExtractor={({ denomination }) => String(denomination)}
        totalsLabel="Totals"
        columns={[
          {
            header: 'Denomination',
            flex: 1.4,
            renderData: ({ denomination }) => (
              <ZudText.BodySm color="text">{getDenominationName(denomination)}</ZudText.BodySm>
            ),
          },
          allocationColumn('Counted', counted, 'text'),
          allocationColumn('Cassette', cassette, 'primary'),
          allocationColumn('Cashbox', cashbox, 'successDark'),
          allocationColumn('To Safe', transfer, 'accentText'),
        ]}
      />
      <Heading>Overall Results</Heading>
      <ZudCard padding={4} gap={3}>
        <AmountLine label="Expected Total:" amount={formatCurrency(expectedDollarAmount)} />
        <AmountLine label="Counted Total:" amount={formatCurrency(countedDollarAmount)} />
        {recyclerTotalAmount !== undefined && (
          <AmountLine label="Recyclers Total:" amount={formatCurrency(recyclerTotalAmount)} />
        )}
        <ZudDivider />
        <AmountLine
          label="Variance:"
          amount={formatCurrency(variance)}
          color={variance === 0 ? 'successDark' : 'errorDark'}
        />
      </ZudCard>
    </ZudContainer>
  );
}

function allocationColumn(
  header: string,
  counts: DenominationCount[],
  color: 'text' | 'primary' | 'successDark' | 'accentText',
) {
  return {
    header,
    align: 'flex-end' as const,
    renderData: ({ denomination }: DenominationCount) => (
      <ZudText.BodySm color={color}>{getCountOf(counts, denomination)}</ZudText.BodySm>
    ),
    totalConfig: {
      totalMethod: () => getDollars(counts),
      renderTotal: (total: number) => (
        <ZudText.BodyXsm color={color} fontWeight="bold">
          {formatCurrency(total)}
        </ZudText.BodyXsm>
      ),
    },
  };
}

function Heading({ children }: { children: string }) {
  return (
    <ZudText.BodyLg color="text" fontWeight="bold">
      {children}
    </ZudText.BodyLg>
  );
}
