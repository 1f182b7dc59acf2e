import { useState } from 'react';
import { exceedsAvailable } from '@/attendant/cash/steps/availableCounts';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { CashTotals } from '@/attendant/cash/steps/CashTotals';
import { QuantityChoice } from '@/attendant/cash/steps/QuantityChoice';
import { type DenominationCount, getTotalCountFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { ZudNoteCard } from '@/ui';

interface CashDrawerDepositCashModalProps {
  defaultCounts: DenominationCount[];
  digitalSafeAvailable: DenominationCount[];
  acceptsCoins: boolean;
  loading: boolean;
  onDismiss: () => void;
  onConfirm: (counts: DenominationCount[]) => void;
}

export function CashDrawerDepositCashModal({
  defaultCounts,
  digitalSafeAvailable,
  acceptsCoins,
  loading,
  onDismiss,
  onConfirm,
}: CashDrawerDepositCashModalProps) {
  const [counts, setCounts] = useState(defaultCounts);
  const isTooMuch = exceedsAvailable(counts, digitalSafeAvailable);

  const confirm = () => {
    onConfirm(counts);
    setCounts(defaultCounts);
  };

  return (
    <CashModal
      title="Deposit Cash to Drawer"
      actions={[{ label: 'Deposit Cash', onPress: confirm }]}
      isReady={!isTooMuch && getTotalCountFromDenominationCounts(counts) > 0}
      warning={{
        isShown: isTooMuch,
        header: 'Warning:',
        body: 'One or more quantities exceed the available inventory in the Digital Safe.',
      }}
      loading={loading}
      onDismiss={onDismiss}
    >
      <ZudNoteCard
        colorType="primary"
        icon="information"
        header="Note:"
        body="Depositing cash in the cash drawer is meant for cash transfers coming from the Digital Safe."
      />
      <QuantityChoice
        title="Select Quantities to Deposit"
        counts={counts}
        onChange={setCounts}
        available={{ label: 'Available in Safe', counts: digitalSafeAvailable }}
        disabled={loading}
      />
      <CashTotals counts={counts} billsLabel={acceptsCoins ? undefined : 'Total Bills to Deposit:'} />
    </CashModal>
  );
}
