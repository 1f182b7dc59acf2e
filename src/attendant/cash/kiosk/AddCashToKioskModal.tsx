import { useState } from 'react';
import { limitCounts } from '@/attendant/cash/steps/availableCounts';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { CashTotals } from '@/attendant/cash/steps/CashTotals';
import { QuantityChoice } from '@/attendant/cash/steps/QuantityChoice';
import { type DenominationCount, getTotalCountFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { ZudNoteCard } from '@/ui';
import type { KioskDialogProps } from './KioskDialogProps';

interface AddCashToKioskModalProps extends KioskDialogProps {
  digitalSafeAvailable: DenominationCount[];
  onAddCash: (counts: DenominationCount[]) => void;
  /** Lets the machine then move the bills into its recyclers. */
  onAddCashAndReplenish: (counts: DenominationCount[]) => void;
}

export function AddCashToKioskModal({
  kiosk,
  digitalSafeAvailable,
  loading,
  onClose,
  onAddCash,
  onAddCashAndReplenish,
}: AddCashToKioskModalProps) {
  const [wanted, setWanted] = useState(() => kiosk.expectedBillCounts.map(item => ({ ...item, count: 0 })));
  // Others may have taken from the safe meanwhile.
  const counts = limitCounts(wanted, digitalSafeAvailable);

  return (
    <CashModal
      title="Add Cash to Replenishment Cassette"
      actions={[
        { label: 'Process Transfer', onPress: () => onAddCash(counts) },
        { label: 'Process & Replenish', onPress: () => onAddCashAndReplenish(counts) },
      ]}
      isReady={getTotalCountFromDenominationCounts(counts) > 0}
      loading={loading}
      onDismiss={onClose}
    >
      <ZudNoteCard
        colorType="primary"
        icon="information"
        header="Note:"
        body="Bills will be transferred from the Digital Safe to the Replenishment Cassette. Digital Safe counts will be reduced accordingly."
      />
      <QuantityChoice
        isLimited
        title="Select Quantities to Add"
        counts={counts}
        onChange={setWanted}
        available={{ label: 'Available in Digital Safe', counts: digitalSafeAvailable }}
        disabled={loading}
      />
      <CashTotals counts={counts} billsLabel="Total Bills to Add:" billsUnit="bills" />
    </CashModal>
  );
}
