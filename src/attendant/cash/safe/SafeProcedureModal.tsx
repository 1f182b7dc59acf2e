import { ReconciliationModal, type ReconciliationTexts } from '@/attendant/cash/steps/ReconciliationModal';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import {
  type DenominationCount,
  getDollarAmountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { DepositCashToSafeModal } from './DepositCashToSafeModal';
import { PrepareBankDepositModal } from './PrepareBankDepositModal';
import { useSafeEvents } from './useSafeEvents';

export type SafeProcedure = 'addFromBank' | 'bankDeposit' | 'reconcile';

interface SafeProcedureModalProps {
  procedure: SafeProcedure;
  cashSourceId: number;
  counts: DenominationCount[];
  defaultCounts: DenominationCount[];
  acceptsCoins: boolean;
  loading: boolean;
  finish: (moveCash: () => Promise<CashOutcome>) => void;
  cancel: () => void;
}

/** Takes the counts of what staff do with the safe. Each showing starts from nothing. */
export function SafeProcedureModal({
  procedure,
  cashSourceId,
  counts,
  defaultCounts,
  acceptsCoins,
  loading,
  finish,
  cancel,
}: SafeProcedureModalProps) {
  const events = useSafeEvents(cashSourceId);
  const dialog = { defaultCounts, acceptsCoins, loading, onDismiss: cancel };

  switch (procedure) {
    case 'addFromBank':
      return <DepositCashToSafeModal {...dialog} onConfirm={added => finish(() => events.confirmCashDeposit(added))} />;
    case 'bankDeposit':
      return (
        <PrepareBankDepositModal
          {...dialog}
          availableInventory={counts}
          onConfirm={taken => finish(() => events.confirmBankDeposit(taken))}
        />
      );
    case 'reconcile':
      return (
        <ReconciliationModal
          {...dialog}
          texts={RECONCILIATION_TEXTS}
          expectedTotal={getDollarAmountFromDenominationCounts(counts)}
          expectedDenominationCounts={counts}
          onComplete={counted => finish(() => events.reconcileSafe(counted, counts))}
        />
      );
  }
}

const RECONCILIATION_TEXTS: ReconciliationTexts = {
  title: 'Cash Reconciliation - Digital Safe',
  count: {
    header: 'Step 1: Physical Count',
    body: 'Count and enter the actual quantity of each denomination currently in the digital safe.',
  },
  variance: {
    header: 'Step 2: Variance Analysis',
    body: 'Review the variance in the digital safe and provide notes explaining any discrepancies.',
  },
  reviewLabel: 'Next: Review',
  review: {
    header: 'Step 3: Final Review',
    body: 'Review the reconciliation summary and confirm to update the safe records with the actual counts.',
  },
  ready: {
    header: 'Ready to Update Records',
    body: 'Confirming will update the digital safe records with the actual counted amounts and log this reconciliation.',
  },
  confirm: { label: 'Confirm & Complete Reconciliation' },
};
