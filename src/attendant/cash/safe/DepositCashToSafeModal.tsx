import { useState } from 'react';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { CashTotals } from '@/attendant/cash/steps/CashTotals';
import { QuantityChoice } from '@/attendant/cash/steps/QuantityChoice';
import { type DenominationCount, getTotalCountFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { ZudNoteCard } from '@/ui';

export interface SafeCashModalProps {
  defaultCounts: DenominationCount[];
  acceptsCoins: boolean;
  loading: boolean;
  onDismiss: () => void;
  onConfirm: (counts: DenominationCount[]) => void;
}

/** Cash that comes from outside the site. */
export function DepositCashToSafeModal({
  defaultCounts,
  acceptsCoins,
  loading,
  onDismiss,
  onConfirm,
}: SafeCashModalProps) {
  const [counts, setCounts] = useState(defaultCounts);

  return (
    <CashModal
      title="Deposit Cash to Digital Safe"
      actions={[{ label: 'Process Deposit', onPress: () => onConfirm(counts) }]}
      isReady={getTotalCountFromDenominationCounts(counts) > 0}
      loading={loading}
      onDismiss={onDismiss}
    >
      <ZudNoteCard
        colorType="primary"
        icon="information"
        header="Note:"
        body="Depositing cash in the safe is meant for cash infusions coming from outside the location. Moving cash from a kiosk or cash drawer to the safe is triggered from those devices."
      />
      <QuantityChoice title="Select Quantities to Deposit" counts={counts} onChange={setCounts} disabled={loading} />
      <CashTotals counts={counts} billsLabel={acceptsCoins ? undefined : 'Total Bills to Deposit:'} />
    </CashModal>
  );
}
