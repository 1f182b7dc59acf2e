import { type DenominationCount, getTotalCountFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { AddCashToKioskModal } from './AddCashToKioskModal';
import { ReconcileCashKioskModal } from './ReconcileCashKioskModal';
import { ReplenishCashToRecyclersModal } from './ReplenishCashToRecyclersModal';
import { ReplenishStepProgress } from './ReplenishStepProgress';
import { ResetReplenishmentCassetteModal } from './ResetReplenishmentCassetteModal';
import { TransferCashToSafeModal } from './TransferCashToSafeModal';
import type { KioskCash } from './useKioskCash';
import { useKioskEvents } from './useKioskEvents';
import type { KioskProcedure, useKioskProcedures } from './useKioskProcedures';

interface KioskProcedureModalProps
  extends Pick<ReturnType<typeof useKioskProcedures>, 'finish' | 'finishCount' | 'close' | 'loadBalances' | 'isBusy'> {
  procedure: KioskProcedure;
  kiosk: KioskCash;
  safeCounts: DenominationCount[];
}

/** Takes what staff do with the kiosk. Each showing starts from nothing. */
export function KioskProcedureModal({
  procedure,
  kiosk,
  safeCounts,
  finish,
  finishCount,
  close,
  loadBalances,
  isBusy,
}: KioskProcedureModalProps) {
  const events = useKioskEvents();
  const dialog = { kiosk, loading: isBusy, onClose: close };

  switch (procedure.name) {
    case 'addCash':
      return (
        <AddCashToKioskModal
          {...dialog}
          digitalSafeAvailable={safeCounts}
          onAddCash={counts => finish(() => events.addCash(kiosk, counts))}
          onAddCashAndReplenish={counts =>
            finish(() => events.addCashAndReplenish(kiosk, counts), {
              name: 'replenishing',
              billCount: getTotalCountFromDenominationCounts(counts),
            })
          }
        />
      );
    case 'replenish':
      return (
        <ReplenishCashToRecyclersModal
          {...dialog}
          onProcess={billCount =>
            finish(() => events.replenishRecyclers(kiosk, billCount), { name: 'replenishing', billCount })
          }
        />
      );
    case 'replenishing':
      return (
        <ReplenishStepProgress
          billCount={procedure.billCount}
          onContinue={() => {
            close();
            loadBalances();
          }}
        />
      );
    case 'resetCassette':
      return (
        <ResetReplenishmentCassetteModal
          {...dialog}
          onConfirm={() => finish(() => events.resetReplenishmentCassette(kiosk))}
        />
      );
    case 'transferToSafe':
      return (
        <TransferCashToSafeModal
          {...dialog}
          onTransfer={counts => finish(() => events.transferCashToSafe(kiosk, counts))}
        />
      );
    case 'reconcile':
      return (
        <ReconcileCashKioskModal
          {...dialog}
          onConfirm={counted => finishCount(counted, () => events.completeReconciliation(kiosk, counted))}
        />
      );
  }
}
