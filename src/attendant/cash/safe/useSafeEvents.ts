import { describeCash, describeCount } from '@/attendant/cash/cashEventBodies';
import type { CountedCash } from '@/attendant/cash/steps/ReconciliationModal';
import { useDigitalSafeCashEventApi } from '@/attendant/cash/useCashEventApi';
import { useMoveCash } from '@/attendant/cash/useMoveCash';
import { convertDenominationCountsToApiDenominations } from '@/features/cash-counts/countRecords';
import { type DenominationCount, getCentsFromDenominationCounts } from '@/features/cash-counts/denominationCounts';

/** What can happen to the cash of the safe. Each tells the server once, and staff of a failure. */
export function useSafeEvents(safeSourceId: number) {
  const { post } = useDigitalSafeCashEventApi();
  const moveCash = useMoveCash();

  return {
    confirmCashDeposit: (counts: DenominationCount[]) =>
      moveCash({
        loadingText: 'Adding cash from bank...',
        failureText: 'Failed to add cash from bank. Please try again.',
        send: () => post('add-from-bank', { safeSourceId, ...describeCash(counts) }),
      }),

    confirmBankDeposit: (counts: DenominationCount[]) =>
      moveCash({
        loadingText: 'Preparing bank deposit...',
        failureText: 'Failed to prepare bank deposit. Please try again.',
        send: () => post('deposit-to-bank', { safeSourceId, ...describeCash(counts) }),
      }),

    reconcileSafe: ({ denominationCounts, reconciliationNotes }: CountedCash, expected: DenominationCount[]) =>
      moveCash({
        loadingText: 'Reconciling safe...',
        failureText: 'There was an error reconciling the safe. Please contact support if this issue persists.',
        send: () =>
          post('reconciliate', {
            safeSourceId,
            reconciliationData: {
              ...describeCount(denominationCounts),
              expectedTotalAmount: getCentsFromDenominationCounts(expected),
              expectedDenominations: convertDenominationCountsToApiDenominations(expected),
              varianceComments: reconciliationNotes.trim(),
            },
          }),
      }),
  };
}
