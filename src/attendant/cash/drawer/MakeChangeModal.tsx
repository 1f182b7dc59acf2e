import { useState } from 'react';
import { AmountLine } from '@/attendant/cash/steps/CashBreakdownCard';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { formatCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import { getVarianceFromDollarAmounts } from '@/features/cash-counts/cashAmounts';
import {
  type DenominationCount,
  type DoubleDenominationCount,
  getDollarAmountFromDenominationCounts,
  takeSide,
} from '@/features/cash-counts/denominationCounts';
import { ZudContainer, ZudDivider, ZudNoteCard } from '@/ui';
import { DenominationCountDoubleInputList } from './DenominationCountDoubleInputList';

interface MakeChangeModalProps {
  defaultCounts: DenominationCount[];
  loading: boolean;
  onDismiss: () => void;
  onProcessChange: (rows: DoubleDenominationCount[]) => void;
}

/** Other bills and coins of the same worth leave the drawer as come into it. */
export function MakeChangeModal({ defaultCounts, loading, onDismiss, onProcessChange }: MakeChangeModalProps) {
  const [rows, setRows] = useState(() =>
    defaultCounts.map(({ denomination }) => ({ denomination, firstAmount: 0, secondAmount: 0 })),
  );
  const received = getDollarAmountFromDenominationCounts(takeSide(rows, 'firstAmount'));
  const given = getDollarAmountFromDenominationCounts(takeSide(rows, 'secondAmount'));
  const net = getVarianceFromDollarAmounts(given, received);

  return (
    <CashModal
      title="Make Change"
      actions={[{ label: 'Process Change Transaction', onPress: () => onProcessChange(rows) }]}
      isReady={net === 0}
      warning={{
        isShown: net !== 0,
        header: 'Variance Detected',
        body: 'The net change must be zero to process this transaction. Please verify the cash received and change given amounts.',
      }}
      loading={loading}
      onDismiss={onDismiss}
    >
      <ZudNoteCard
        colorType="primary"
        icon="cash"
        header="Make Change:"
        body="Count and verify the actual quantity of each denomination you are receiving from customers, then specify the exact quantities you are removing from the cash drawer to provide change."
      />
      <DenominationCountDoubleInputList
        denominationCounts={rows}
        firstLabel="Cash Received"
        secondLabel="Change Given"
        totalLabel="Net Change"
        getTotal={(first, second) => first - second}
        onChange={setRows}
      />
      <ZudContainer
        testID={TEST_IDS.MakeChangeModal_ZudContainer_Summary}
        backgroundColor="gray200"
        borderRadius="md"
        padding={4}
        gap={2}
      >
        <AmountLine
          testID={TEST_IDS.MakeChangeModal_ZudContainer_CashReceived}
          label="Cash Received:"
          amount={formatCurrency(received)}
          color="successDark"
        />
        <AmountLine
          testID={TEST_IDS.MakeChangeModal_ZudContainer_ChangeGiven}
          label="Change Given:"
          amount={formatCurrency(given)}
          color="errorDark"
        />
        <ZudDivider />
        <AmountLine
          testID={TEST_IDS.MakeChangeModal_ZudContainer_NetChange}
          label="Net Change to Drawer:"
          amount={`${net > 0 ? '+' : ''}${formatCurrency(net)}`}
          color={net < 0 ? 'errorDark' : 'successDark'}
        />
      </ZudContainer>
    </CashModal>
  );
}
