import { useState } from 'react';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { CashTotals } from '@/attendant/cash/steps/CashTotals';
import { QuantityChoice } from '@/attendant/cash/steps/QuantityChoice';
import {
  type DenominationCount,
  getCountOf,
  getDefaultBillCounts,
  getTotalCountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { ZudButtonWide, ZudNoteCard } from '@/ui';
import type { KioskDialogProps } from './KioskDialogProps';
import { exceedsCashbox, readBillLevels } from './kioskBills';

interface TransferCashToSafeModalProps extends KioskDialogProps {
  onTransfer: (counts: DenominationCount[]) => void;
}

export function TransferCashToSafeModal({ kiosk, loading, onClose, onTransfer }: TransferCashToSafeModalProps) {
  const [counts, setCounts] = useState(getDefaultBillCounts);
  const available = readBillLevels(kiosk.cashbox);
  const isTooMuch = exceedsCashbox(counts, kiosk.cashbox);
  const isAll = available.every(({ denomination, count }) => count === getCountOf(counts, denomination));

  return (
    <CashModal
      title="Transfer Cash to Safe"
      actions={[{ label: 'Process Transfer', onPress: () => onTransfer(counts) }]}
      isReady={!isTooMuch && getTotalCountFromDenominationCounts(counts) > 0}
      warning={{
        isShown: isTooMuch,
        header: 'Bill Count Error:',
        body: 'The total number of bills to transfer exceeds the available quantity in the cashbox. Please adjust the bill counts or perform a reconciliation.',
      }}
      loading={loading}
      onDismiss={onClose}
    >
      <ZudNoteCard
        colorType="primary"
        icon="information"
        header="Note:"
        body="Selected cash will be transferred from the Cashbox to the Digital Safe for security and audit purposes."
      />
      <QuantityChoice
        title="Select Quantities to Transfer"
        counts={counts}
        onChange={setCounts}
        available={{ label: 'Available in Cashbox', counts: available }}
        disabled={loading}
      />
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        label={isAll ? 'Deselect All' : 'Set All Available'}
        disabled={loading}
        onPress={() => setCounts(isAll ? getDefaultBillCounts() : available)}
      />
      <CashTotals counts={counts} billsLabel="Total Bills to Transfer:" billsUnit="bills" />
    </CashModal>
  );
}
