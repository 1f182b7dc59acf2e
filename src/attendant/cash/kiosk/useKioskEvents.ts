import { describeCash, describeCount, describeSafeTransfer } from '@/attendant/cash/cashEventBodies';
import { useKioskBillRecyclerApi, useKioskCashEventApi } from '@/attendant/cash/useCashEventApi';
import { useMoveCash } from '@/attendant/cash/useMoveCash';
import type { EKioskReconciliationType } from '@/common';
import { convertDenominationCountsToApiDenominations } from '@/features/cash-counts/countRecords';
import { type DenominationCount, getCentsFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import type { KioskCash } from './useKioskCash';

export interface CountedKiosk {
  reconciliationType: EKioskReconciliationType;
  countedBillCounts: DenominationCount[];
  /** As typed. */
  reconciliationNotes: string;
  /** Where the counted bills go. */
  transferBillCounts: DenominationCount[];
  updateReplenishmentCassetteCounts: DenominationCount[];
  updateCashboxCounts: DenominationCount[];
}

/** What can happen to the cash of a kiosk. Each tells the server once, and staff of a failure. */
export function useKioskEvents() {
  const events = useKioskCashEventApi();
  const recycler = useKioskBillRecyclerApi();
  const moveCash = useMoveCash();

  /** The machine can say no in an answer that is none. */
  const command = async (method: string, body: object, refusal: string) => {
    const answer = await recycler.post<{ success?: boolean } | undefined>(method, body);
    if (!answer || answer.success === false) throw new Error(refusal);
  };
  const describeTransfer = ({ cashSourceId, locationId }: KioskCash, counts: DenominationCount[], comment: string) => ({
    kioskSourceId: cashSourceId,
    locationId,
    comment,
    ...describeCash(counts),
  });

  return {
    addCash: (kiosk: KioskCash, counts: DenominationCount[]) =>
      moveCash({
        failureText: 'Error adding cash to kiosk',
        send: () => events.post('receive-from-safe', describeTransfer(kiosk, counts, FROM_SAFE)),
      }),

    addCashAndReplenish: (kiosk: KioskCash, counts: DenominationCount[]) =>
      moveCash({
        failureText: 'Error adding cash to kiosk',
        send: () =>
          recycler.post('transfer-and-replenish-bill-recyclers', {
            kioskId: kiosk.kioskId,
            ...describeTransfer(kiosk, counts, FROM_SAFE),
          }),
      }),

    transferCashToSafe: (kiosk: KioskCash, counts: DenominationCount[]) =>
      moveCash({
        failureText: 'Error transferring cash to safe',
        send: () => events.post('transfer-to-safe', describeTransfer(kiosk, counts, 'Transfer from kiosk to safe')),
      }),

    replenishRecyclers: ({ kioskId }: KioskCash, numberOfBills: number) =>
      moveCash({
        failureText: 'Failed to replenish cash to recyclers',
        send: () =>
          command('replenish-bill-recyclers', { kioskId, numberOfBills }, 'Error replenishing bill recyclers'),
      }),

    emptyRecyclers: ({ kioskId }: KioskCash) =>
      moveCash({
        loadingText: 'Emptying bill recyclers...',
        failureText: 'Error emptying bill recyclers',
        send: () => command('empty-bill-recyclers', { kioskId }, 'Error emptying bill recyclers'),
      }),

    /** Staff have taken out what the cassette held. */
    resetReplenishmentCassette: ({ kioskId, cassette }: KioskCash) =>
      moveCash({
        failureText: 'Failed to reset replenishment cassette',
        async send() {
          const held = Object.entries(cassette).filter(([, count]) => count > 0);
          if (!held.length) return;
          const billUpdates = Object.fromEntries(held.map(([dollars, count]) => [dollars, -count]));
          await recycler.post('update-replenishment-cassette-levels', { kioskId, billUpdates });
        },
      }),

    completeReconciliation: (kiosk: KioskCash, counted: CountedKiosk) =>
      moveCash({
        loadingText: `Completing Kiosk Reconciliation${getCentsFromDenominationCounts(counted.transferBillCounts) ? ' and safe transfer' : ''}...`,
        failureText: 'Failed to complete reconciliation.',
        send: () =>
          events.post('reconciliate', {
            kioskCashSourceId: kiosk.cashSourceId,
            locationId: kiosk.locationId,
            reconciliationData: {
              ...describeCount(counted.countedBillCounts),
              expectedTotalAmount: kiosk.expectedTotalInCents,
              expectedDenominations: kiosk.denominationsAccurate
                ? convertDenominationCountsToApiDenominations(kiosk.expectedBillCounts)
                : undefined,
              varianceComments: counted.reconciliationNotes,
            },
            ...describeSafeTransfer(counted.transferBillCounts),
            updateReplenishmentCassetteDenominations: convertDenominationCountsToApiDenominations(
              counted.updateReplenishmentCassetteCounts,
            ),
            updateCashboxDenominations: convertDenominationCountsToApiDenominations(counted.updateCashboxCounts),
            reconciliationType: counted.reconciliationType,
          }),
      }),
  };
}

const FROM_SAFE = 'Transfer from safe to kiosk';
