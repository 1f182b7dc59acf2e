import { useState } from 'react';
import { AmountLine } from '@/attendant/cash/steps/CashBreakdownCard';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { formatCurrency } from '@/common';
import {
  type DoubleDenominationCount,
  getDollarAmountFromDenominationCounts,
  takeSide,
} from '@/features/cash-counts/denominationCounts';
import { ZudContainer, ZudDivider, ZudNoteCard } from '@/ui';
import { DenominationCountDoubleInputList } from './DenominationCountDoubleInputList';

interface CashDrawerOpeningProcedureModalProps {
  expectedDenominationCounts: DoubleDenominationCount[];
  loading: boolean;
  onClose: () => void;
  onComplete: (rows: DoubleDenominationCount[]) => void;
}

/** Staff confirm what lies in the drawer, and add cash from the safe for the day. */
export function CashDrawerOpeningProcedureModal({
  expectedDenominationCounts,
  loading,
  onClose,
  onComplete,
}: CashDrawerOpeningProcedureModalProps) {
  const [rows, setRows] = useState(expectedDenominationCounts);
  const verified = getDollarAmountFromDenominationCounts(takeSide(rows, 'firstAmount'));
  const additional = getDollarAmountFromDenominationCounts(takeSide(rows, 'secondAmount'));

  return (
    <CashModal
      title="Opening Procedure - Cash Drawer"
      actions={[{ label: 'Open Drawer', onPress: () => onComplete(rows) }]}
      isReady={true}
      loading={loading}
      onDismiss={onClose}
    >
      <ZudNoteCard
        colorType="primary"
        icon="information"
        header="Opening Procedure"
        body="Count and verify the actual quantity of each denomination currently in the cash drawer, then specify any additional cash you're adding to the drawer for the day."
      />
      <DenominationCountDoubleInputList
        denominationCounts={rows}
        firstLabel="Verified Existing"
        secondLabel="Additional"
        totalLabel="Final Opening Total"
        getTotal={(first, second) => first + second}
        onChange={setRows}
      />
      <ZudContainer backgroundColor="gray200" borderRadius="md" padding={4} gap={2}>
        <AmountLine label="Verified Existing:" amount={formatCurrency(verified)} />
        <AmountLine label="Additional:" amount={formatCurrency(additional)} color="primary" />
        <ZudDivider />
        <AmountLine label="Final Opening Total:" amount={formatCurrency(verified + additional)} color="successDark" />
      </ZudContainer>
    </CashModal>
  );
}
