import { ReconciliationModal } from '@/attendant/cash/steps/ReconciliationModal';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import { apiCentsToDollars } from '@/features/cash-counts/cashAmounts';
import { type DenominationCount, getDefaultDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { CashDrawerDepositCashModal } from './CashDrawerDepositCashModal';
import { CashDrawerOpeningProcedureModal } from './CashDrawerOpeningProcedureModal';
import { CashDrawerWithdrawCashModal } from './CashDrawerWithdrawCashModal';
import type { CashDrawerDetails } from './drawerDetails';
import { MakeChangeModal } from './MakeChangeModal';
import { CLOSING_TEXTS, RECONCILIATION_TEXTS } from './reconciliationTexts';
import { type DrawerEventFrame, useDrawerEvents } from './useDrawerEvents';
import type { DrawerProcedure } from './useDrawerProcedures';

interface DrawerProcedureModalProps {
  procedure: DrawerEventFrame & { name: DrawerProcedure };
  drawer: CashDrawerDetails;
  safeCounts: DenominationCount[];
  acceptsCoins: boolean;
  loading: boolean;
  finish: (moveCash: () => Promise<CashOutcome>) => void;
  cancel: () => void;
}

/** Takes the counts of what staff do with the drawer. It comes with each opening, and so starts from nothing. */
export function DrawerProcedureModal({
  procedure,
  drawer,
  safeCounts,
  acceptsCoins,
  loading,
  finish,
  cancel,
}: DrawerProcedureModalProps) {
  const events = useDrawerEvents(drawer, procedure);
  const defaultCounts = getDefaultDenominationCounts(acceptsCoins);
  const dialog = { defaultCounts, loading, onDismiss: cancel };
  const expectedTotal = apiCentsToDollars(drawer.expectedBalanceCents);

  switch (procedure.name) {
    case 'open':
      return (
        <CashDrawerOpeningProcedureModal
          expectedDenominationCounts={drawer.expectedDenominationCounts}
          loading={loading}
          onClose={cancel}
          onComplete={rows => finish(() => events.openDrawer(rows))}
        />
      );
    case 'deposit':
      return (
        <CashDrawerDepositCashModal
          {...dialog}
          digitalSafeAvailable={safeCounts}
          acceptsCoins={acceptsCoins}
          onConfirm={counts => finish(() => events.depositCash(counts))}
        />
      );
    case 'withdraw':
      return (
        <CashDrawerWithdrawCashModal
          {...dialog}
          onProcessWithdrawal={withdrawal => finish(() => events.withdrawCash(withdrawal))}
        />
      );
    case 'makeChange':
      return <MakeChangeModal {...dialog} onProcessChange={rows => finish(() => events.confirmMakeChange(rows))} />;
    case 'reconcile':
      return (
        <ReconciliationModal
          {...dialog}
          texts={RECONCILIATION_TEXTS}
          expectedTotal={expectedTotal}
          onComplete={counted => finish(() => events.reconciliateDrawer(counted))}
        />
      );
    case 'close':
      return (
        <ReconciliationModal
          {...dialog}
          texts={CLOSING_TEXTS}
          expectedTotal={expectedTotal}
          onComplete={counted => finish(() => events.closeDrawer(counted))}
        />
      );
  }
}
