import { useState } from 'react';
import { getHasVariance } from '@/features/cash-counts/cashAmounts';
import {
  type DenominationCount,
  getCountOf,
  getDollarAmountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { type ZudAction, ZudMultiStepModal } from '@/ui';
import { limitCounts } from './availableCounts';
import { KEPT_SHEET } from './CashModal';
import type { NoteConfig } from './NoteConfig';
import { ReconcileCashReview } from './ReconcileCashReview';
import { ReconcileDenominationCountCash } from './ReconcileDenominationCountCash';
import { ReconcileDenominationTransfer, type TransferConfig } from './ReconcileDenominationTransfer';
import { ReconcileDenominationVarianceAnalysis } from './ReconcileDenominationVarianceAnalysis';
import { backAction, cancelAction, nextAction } from './stepActions';

export interface CountedCash {
  denominationCounts: DenominationCount[];
  /** As typed. */
  reconciliationNotes: string;
  /** What of the counted cash goes to the safe. */
  safeDepositDenominationCounts: DenominationCount[];
}

export interface ReconciliationTexts {
  title: string;
  count: NoteConfig;
  variance: NoteConfig;
  /** Only where cash can go to the safe at once. */
  transfer?: TransferConfig & { nextLabel: string };
  reviewLabel: string;
  review: NoteConfig;
  ready: NoteConfig;
  confirm: Pick<ZudAction, 'label' | 'iconLeft'>;
  /** Takes the place of the label meanwhile. */
  confirmingLabel?: string;
}

interface ReconciliationModalProps {
  texts: ReconciliationTexts;
  /** The kinds of bills and coins that are counted, none of each. */
  defaultCounts: DenominationCount[];
  /** In dollars. */
  expectedTotal: number;
  /** Where they are known each kind is compared, else the totals. */
  expectedDenominationCounts?: DenominationCount[];
  loading: boolean;
  onDismiss: () => void;
  onComplete: (counted: CountedCash) => void;
}

/** Staff count a drawer or the safe, explain what differs, and confirm. Each showing starts from nothing. */
export function ReconciliationModal({
  texts,
  defaultCounts,
  expectedTotal,
  expectedDenominationCounts,
  loading,
  onDismiss,
  onComplete,
}: ReconciliationModalProps) {
  const [counts, setCounts] = useState(defaultCounts);
  const [deposit, setDeposit] = useState(defaultCounts);
  const [notes, setNotes] = useState('');
  const countedTotal = getDollarAmountFromDenominationCounts(counts);
  const safeDeposit = limitCounts(deposit, counts);
  const amounts = { expectedDollarAmount: expectedTotal, countedDollarAmount: countedTotal };
  const variances = expectedDenominationCounts?.map(({ denomination, count }) => ({
    denomination,
    expectedQuantity: count,
    countedQuantity: getCountOf(counts, denomination),
  }));
  const hasVariance =
    variances?.some(({ expectedQuantity, countedQuantity }) => expectedQuantity !== countedQuantity) ??
    getHasVariance(expectedTotal, countedTotal);
  const { transfer } = texts;

  return (
    <ZudMultiStepModal
      visible
      width="full"
      height="extra-large"
      padding={4}
      header={{ titleText: texts.title, onClose: loading ? undefined : onDismiss }}
      bottomSheetConfig={KEPT_SHEET}
      steps={[
        {
          content: () => (
            <ReconcileDenominationCountCash
              denominationCounts={counts}
              onChange={setCounts}
              expectedTotal={expectedTotal}
              noteCardConfig={texts.count}
            />
          ),
          actionsConfig: ({ goToNextStep }) => ({
            actions: [cancelAction(onDismiss), nextAction('Next: Variance Analysis', goToNextStep)],
          }),
        },
        {
          content: () => (
            <ReconcileDenominationVarianceAnalysis
              compared={variances ?? amounts}
              noteCardConfig={texts.variance}
              reconciliationNotes={notes}
              onChangeReconciliationNotes={setNotes}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToNextStep }) => ({
            actions: [
              backAction(goToPrevStep),
              nextAction(transfer?.nextLabel ?? texts.reviewLabel, goToNextStep, hasVariance && !notes.trim()),
            ],
          }),
        },
        ...(transfer
          ? [
              {
                content: () => (
                  <ReconcileDenominationTransfer
                    availableCounts={counts}
                    allocationDenominationCounts={safeDeposit}
                    onChange={setDeposit}
                    config={transfer}
                  />
                ),
                actionsConfig: ({ goToPrevStep, goToNextStep }: StepOperations) => ({
                  actions: [backAction(goToPrevStep), nextAction(texts.reviewLabel, goToNextStep)],
                }),
              },
            ]
          : []),
        {
          bodyTabIndex: 0,
          content: () => (
            <ReconcileCashReview {...amounts} headerNoteCardConfig={texts.review} footerNoteCardConfig={texts.ready} />
          ),
          actionsConfig: ({ goToPrevStep }) => ({
            actions: [
              backAction(goToPrevStep, loading),
              {
                mode: 'principal-action',
                ...texts.confirm,
                label: (loading && texts.confirmingLabel) || texts.confirm.label,
                loading,
                disabled: loading,
                onPress: () =>
                  onComplete({
                    denominationCounts: counts,
                    reconciliationNotes: notes,
                    safeDepositDenominationCounts: safeDeposit,
                  }),
              },
            ],
          }),
        },
      ]}
    />
  );
}

interface StepOperations {
  goToNextStep: () => void;
  goToPrevStep: () => void;
}
