import { useState } from 'react';
import { exceedsAvailable } from '@/attendant/cash/steps/availableCounts';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { CashTotals } from '@/attendant/cash/steps/CashTotals';
import { QuantityChoice } from '@/attendant/cash/steps/QuantityChoice';
import { TEST_IDS } from '@/core';
import { type DenominationCount, getTotalCountFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import type { SafeCashModalProps } from './DepositCashToSafeModal';

interface PrepareBankDepositModalProps extends SafeCashModalProps {
  /** What the safe holds. */
  availableInventory: DenominationCount[];
}

export function PrepareBankDepositModal({
  defaultCounts,
  availableInventory,
  acceptsCoins,
  loading,
  onDismiss,
  onConfirm,
}: PrepareBankDepositModalProps) {
  const [counts, setCounts] = useState(defaultCounts);
  const isTooMuch = exceedsAvailable(counts, availableInventory);

  return (
    <CashModal
      title="Prepare Bank Deposit"
      actions={[{ label: 'Prepare Deposit', onPress: () => onConfirm(counts) }]}
      isReady={!isTooMuch && getTotalCountFromDenominationCounts(counts) > 0}
      warning={{
        isShown: isTooMuch,
        testID: TEST_IDS.PrepareBankDepositModal_ZudContainer_InventoryExceeded,
        body: 'One or more quantities exceed available inventory.',
      }}
      loading={loading}
      onDismiss={onDismiss}
    >
      <QuantityChoice
        title="Select Quantities to Deposit"
        counts={counts}
        onChange={setCounts}
        available={{ label: 'Available', counts: availableInventory }}
        disabled={loading}
      />
      <CashTotals counts={counts} billsLabel={acceptsCoins ? undefined : 'Total Bills to Deposit:'} />
    </CashModal>
  );
}
