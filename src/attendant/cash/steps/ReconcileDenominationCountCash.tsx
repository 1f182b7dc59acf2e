import { TEST_IDS } from '@/core';
import { DenominationCountInputList } from '@/features/cash-counts/DenominationCountInputList';
import {
  type DenominationCount,
  getDollarAmountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { ZudButtonWide, ZudContainer, ZudNoteCard, ZudText } from '@/ui';
import type { NoteConfig } from './NoteConfig';
import { VarianceAmountCard } from './VarianceAmountCard';

interface ReconcileDenominationCountCashProps {
  denominationCounts: DenominationCount[];
  onChange: (counts: DenominationCount[]) => void;
  /** In dollars. */
  expectedTotal: number;
  recyclerTotalAmount?: number;
  noteCardConfig: NoteConfig;
}

/** Staff enter what is there. */
export function ReconcileDenominationCountCash({
  denominationCounts,
  onChange,
  expectedTotal,
  recyclerTotalAmount,
  noteCardConfig,
}: ReconcileDenominationCountCashProps) {
  return (
    <ZudContainer testID={TEST_IDS.ReconcileCashCountCash_ZudContainer_ActualQuantities} gap={4}>
      <ZudNoteCard {...noteCardConfig} colorType="primary" icon="information" />
      <ZudText.BodyLg fontWeight="bold" color="text">
        Count Actual Quantities
      </ZudText.BodyLg>
      <DenominationCountInputList denominationCounts={denominationCounts} onChange={onChange} />
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        label="Clear All"
        onPress={() => onChange(denominationCounts.map(item => ({ ...item, count: 0 })))}
      />
      <VarianceAmountCard
        expectedDollarAmount={expectedTotal}
        countedDollarAmount={getDollarAmountFromDenominationCounts(denominationCounts)}
        recyclerTotalAmount={recyclerTotalAmount}
      />
    </ZudContainer>
  );
}
