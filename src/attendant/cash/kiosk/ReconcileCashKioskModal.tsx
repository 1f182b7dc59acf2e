import { useState } from 'react';
import { limitCounts, subtractCounts } from '@/attendant/cash/steps/availableCounts';
import { KEPT_SHEET } from '@/attendant/cash/steps/CashModal';
import { ReconcileDenominationCountCash } from '@/attendant/cash/steps/ReconcileDenominationCountCash';
import { ReconcileDenominationTransfer } from '@/attendant/cash/steps/ReconcileDenominationTransfer';
import { ReconcileDenominationVarianceAnalysis } from '@/attendant/cash/steps/ReconcileDenominationVarianceAnalysis';
import { backAction, cancelAction, nextAction } from '@/attendant/cash/steps/stepActions';
import { EKioskReconciliationType } from '@/common';
import { apiCentsToDollars, getHasVariance } from '@/features/cash-counts/cashAmounts';
import {
  getCentsFromDenominationCounts as getCents,
  getDollarAmountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { ZudMultiStepModal } from '@/ui';
import type { KioskDialogProps } from './KioskDialogProps';
import { getKioskTotals } from './KioskTotals';
import { KIOSK_STEP_NOTES, KIOSK_TRANSFERS } from './kioskReconciliationTexts';
import { ReconcileCashTypeSelection } from './ReconcileCashTypeSelection';
import { ReconcileKioskAllocationReview } from './ReconcileKioskAllocationReview';
import type { CountedKiosk } from './useKioskEvents';

const STEPS = { safe: 3, finalize: 6 };

interface ReconcileCashKioskModalProps extends KioskDialogProps {
  onConfirm: (counted: CountedKiosk) => void;
}

/** Staff count the bills of the kiosk, explain what differs, and say where each of them goes. */
export function ReconcileCashKioskModal({ kiosk, loading, onClose, onConfirm }: ReconcileCashKioskModalProps) {
  const [none] = useState(() => kiosk.expectedBillCounts.map(item => ({ ...item, count: 0 })));
  const [type, setType] = useState<EKioskReconciliationType>();
  const [counted, setCounted] = useState(none);
  const [notes, setNotes] = useState('');
  const [wanted, setWanted] = useState({ safe: none, cassette: none, cashbox: none });

  // Each place can have what those before it have left.
  const safe = limitCounts(wanted.safe, counted);
  const leftForCassette = subtractCounts(counted, safe);
  const cassette = limitCounts(wanted.cassette, leftForCassette);
  const leftForCashbox = subtractCounts(leftForCassette, cassette);
  const cashbox = limitCounts(wanted.cashbox, leftForCashbox);
  const isAllInSafe = getCents(counted) > 0 && getCents(leftForCassette) === 0;
  const isBalanced = getCents(leftForCashbox) === getCents(cashbox);

  const totals = getKioskTotals(kiosk);
  const amounts = {
    expectedDollarAmount: apiCentsToDollars(kiosk.expectedTotalInCents),
    countedDollarAmount: getDollarAmountFromDenominationCounts(counted),
    recyclerTotalAmount: type === EKioskReconciliationType.Partial ? totals.recyclers : undefined,
  };
  const hasVariance = getHasVariance(
    amounts.expectedDollarAmount,
    amounts.countedDollarAmount + (amounts.recyclerTotalAmount ?? 0),
  );
  const hasRecyclerBills = kiosk.recyclers.some(({ billCount }) => billCount > 0);
  const isTypeRefused = !type || (type === EKioskReconciliationType.Full && hasRecyclerBills);

  const confirm = () =>
    onConfirm({
      reconciliationType: type ?? EKioskReconciliationType.Full,
      countedBillCounts: counted,
      reconciliationNotes: notes,
      transferBillCounts: safe,
      updateReplenishmentCassetteCounts: cassette,
      updateCashboxCounts: cashbox,
    });
  const header = { titleText: 'Cash Reconciliation - Kiosk', onClose: loading ? undefined : onClose };

  return (
    <ZudMultiStepModal
      visible
      width="full"
      height="extra-large"
      padding={4}
      bottomSheetConfig={KEPT_SHEET}
      steps={[
        {
          header,
          content: () => (
            <ReconcileCashTypeSelection selectedType={type} onChange={setType} hasRecyclerBills={hasRecyclerBills} />
          ),
          actionsConfig: ({ goToNextStep }) => ({
            actions: [cancelAction(onClose), nextAction('Next', goToNextStep, isTypeRefused)],
          }),
        },
        {
          header,
          content: () => (
            <ReconcileDenominationCountCash
              denominationCounts={counted}
              onChange={setCounted}
              expectedTotal={amounts.expectedDollarAmount}
              recyclerTotalAmount={amounts.recyclerTotalAmount}
              noteCardConfig={KIOSK_STEP_NOTES.count[type ?? EKioskReconciliationType.Full]}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToNextStep }) => ({
            actions: [cancelAction(onClose), backAction(goToPrevStep), nextAction('Next', goToNextStep)],
          }),
        },
        {
          header: { ...header, titleText: 'Cash Reconciliation - Cash Box' },
          content: () => (
            <ReconcileDenominationVarianceAnalysis
              compared={amounts}
              noteCardConfig={KIOSK_STEP_NOTES.variance}
              reconciliationNotes={notes}
              onChangeReconciliationNotes={setNotes}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToNextStep }) => ({
            actions: [backAction(goToPrevStep), nextAction('Next', goToNextStep, hasVariance && !notes.trim())],
          }),
        },
        {
          header,
          content: () => (
            <ReconcileDenominationTransfer
              availableCounts={counted}
              allocationDenominationCounts={safe}
              onChange={next => setWanted({ ...wanted, safe: next })}
              config={KIOSK_TRANSFERS.safe}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToNextStep, goToStep }) => ({
            actions: [
              backAction(goToPrevStep),
              nextAction('Next', () => {
                if (!isAllInSafe) {
                  goToNextStep();
                  return;
                }
                setWanted({ safe, cassette: none, cashbox: none });
                goToStep(STEPS.finalize);
              }),
            ],
          }),
        },
        {
          header,
          content: () => (
            <ReconcileDenominationTransfer
              availableCounts={leftForCassette}
              allocationDenominationCounts={cassette}
              onChange={next => setWanted({ ...wanted, cassette: next })}
              config={KIOSK_TRANSFERS.cassette}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToNextStep }) => ({
            actions: [backAction(goToPrevStep), nextAction('Next', goToNextStep)],
          }),
        },
        {
          header,
          content: () => (
            <ReconcileDenominationTransfer
              availableCounts={leftForCashbox}
              allocationDenominationCounts={cashbox}
              onChange={next => setWanted({ ...wanted, cashbox: next })}
              config={KIOSK_TRANSFERS.cashbox}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToNextStep }) => ({
            actions: [backAction(goToPrevStep), nextAction('Next', goToNextStep)],
          }),
        },
        {
          header,
          bodyTabIndex: 0,
          content: () => (
            <ReconcileKioskAllocationReview
              {...amounts}
              countedDenominationCounts={counted}
              cassetteDenominationCounts={cassette}
              cashboxDenominationCounts={cashbox}
              transferDenominationCounts={safe}
              headerNoteCardConfig={KIOSK_STEP_NOTES.finalize}
            />
          ),
          actionsConfig: ({ goToPrevStep, goToStep }) => ({
            actions: [
              backAction(() => (isAllInSafe ? goToStep(STEPS.safe) : goToPrevStep()), loading),
              {
                label: 'Confirm & Complete Reconciliation',
                mode: 'principal-action',
                loading,
                disabled: loading || !isBalanced,
                onPress: confirm,
              },
            ],
          }),
        },
      ]}
    />
  );
}
