import { TEST_IDS } from '@/core';
import { DenominationCountVarianceTable } from '@/features/cash-counts/DenominationCountVarianceTable';
import type { DenominationCountVariance } from '@/features/cash-counts/denominationCounts';
import { ZudContainer, ZudNoteCard, ZudText, ZudTextInput } from '@/ui';
import type { NoteConfig } from './NoteConfig';
import { type CountedAmounts, VarianceAmountCard } from './VarianceAmountCard';

interface ReconcileDenominationVarianceAnalysisProps {
  /** Either the totals are compared, or each kind of bill and coin. */
  compared: CountedAmounts | DenominationCountVariance[];
  noteCardConfig: NoteConfig;
  reconciliationNotes: string;
  onChangeReconciliationNotes: (notes: string) => void;
}

/** Staff see what differs, and say why. */
export function ReconcileDenominationVarianceAnalysis({
  compared,
  noteCardConfig,
  reconciliationNotes,
  onChangeReconciliationNotes,
}: ReconcileDenominationVarianceAnalysisProps) {
  return (
    <ZudContainer testID={TEST_IDS.ReconcileCashVarianceAnalysis_ZudContainer_Step2} gap={4}>
      <ZudNoteCard {...noteCardConfig} colorType="accent" icon="information" />
      {/* Above the long table: without notes on what differs nobody gets on. */}
      <ZudTextInput
        label="Reconciliation Notes"
        numberOfLines={4}
        value={reconciliationNotes}
        onChangeText={onChangeReconciliationNotes}
      />
      {Array.isArray(compared) ? (
        <DenominationCountVarianceTable denominationCountVariances={compared} />
      ) : (
        <>
          <ZudText.BodyLg fontWeight="bold" color="text">
            Variance Summary
          </ZudText.BodyLg>
          <VarianceAmountCard {...compared} />
        </>
      )}
    </ZudContainer>
  );
}
