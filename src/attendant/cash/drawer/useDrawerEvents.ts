import { describeCash, describeCount, describeSafeTransfer } from '@/attendant/cash/cashEventBodies';
import type { CountedCash } from '@/attendant/cash/steps/ReconciliationModal';
import { useCashDrawerCashEventApi } from '@/attendant/cash/useCashEventApi';
import { useMoveCash } from '@/attendant/cash/useMoveCash';
import {
  convertDoubleDenominationCountToDenominations,
  convertDenominationCountsToApiDenominations as toApi,
} from '@/features/cash-counts/countRecords';
import {
  type DenominationCount,
  type DoubleDenominationCount,
  getCentsFromDenominationCounts as getCents,
  takeSide,
} from '@/features/cash-counts/denominationCounts';
import type { CashDrawerDetails } from './drawerDetails';

/** Where and when an event happens. */
export interface DrawerEventFrame {
  locationId: string;
  /** Of the opening that began it. */
  cashDrawerOpeningEventId?: number;
}

export interface CashWithdrawal {
  type: EWithdrawalType;
  denominationCounts: DenominationCount[];
  comment?: string;
}

/** The values are the labels of their buttons. */
export enum EWithdrawalType {
  TransferCashToSafe = 'Transfer Cash To Safe',
  PettyCash = 'Petty Cash',
  CustomerRefund = 'Customer Refund',
}

const WITHDRAWALS = {
  [EWithdrawalType.TransferCashToSafe]: {
    method: 'withdraw-to-safe',
    failureText: 'Error withdrawing cash to safe',
  },
  [EWithdrawalType.PettyCash]: {
    method: 'withdraw-for-petty-cash',
    failureText: 'Error withdrawing cash for petty cash',
  },
  [EWithdrawalType.CustomerRefund]: {
    method: 'withdraw-for-refund',
    failureText: 'Error withdrawing cash for refund',
  },
} satisfies Record<EWithdrawalType, { method: string; failureText: string }>;

/** What can happen to the cash of a drawer. Each tells the server once, and staff of a failure. */
export function useDrawerEvents(drawer: CashDrawerDetails, { locationId, cashDrawerOpeningEventId }: DrawerEventFrame) {
  const { post } = useCashDrawerCashEventApi();
  const moveCash = useMoveCash();
  const { cashSourceId: cashDrawerSourceId, expectedBalanceCents } = drawer;
  const frame = { cashDrawerSourceId, cashDrawerOpeningEventId };

  return {
    /** The first amounts lie in the drawer, the second ones come from the safe. */
    openDrawer(rows: DoubleDenominationCount[]) {
      const verified = takeSide(rows, 'firstAmount');
      const additional = takeSide(rows, 'secondAmount');
      const variance = getCents(verified) - expectedBalanceCents;
      return moveCash({
        loadingText: 'Opening cash drawer...',
        failureHeader: 'Unable to open drawer',
        failureText: getCents(additional)
          ? 'The safe may not have enough of one or more denominations to complete this transfer.'
          : 'Please verify your counts and try again.',
        send: () =>
          post('open-drawer', {
            ...frame,
            locationId,
            reconciliationData: {
              ...describeCount(verified),
              expectedTotalAmount: expectedBalanceCents,
              expectedDenominations: convertDoubleDenominationCountToDenominations(drawer.expectedDenominationCounts),
              varianceComments: variance ? `Opening variance: $${(variance / 100).toFixed(2)}` : undefined,
            },
            ...describeSafeTransfer(additional),
          }),
      });
    },

    closeDrawer: ({ denominationCounts, reconciliationNotes, safeDepositDenominationCounts }: CountedCash) =>
      moveCash({
        loadingText: 'Closing cash drawer...',
        failureText: 'Unable to close cash drawer',
        send: () =>
          post('close-drawer', {
            ...frame,
            locationId,
            reconciliationData: {
              ...describeCount(denominationCounts),
              expectedTotalAmount: expectedBalanceCents,
              varianceComments: reconciliationNotes.trim() || undefined,
            },
            ...describeSafeTransfer(safeDepositDenominationCounts),
          }),
      }),

    reconciliateDrawer: ({ denominationCounts, reconciliationNotes }: CountedCash) =>
      moveCash({
        loadingText: 'Reconciling cash drawer...',
        failureIntro: 'Failed to complete cash reconciliation: ',
        failureText: 'An unexpected error occurred',
        send: () =>
          post('reconciliate', {
            ...frame,
            reconciliationData: {
              ...describeCount(denominationCounts),
              expectedTotalAmount: expectedBalanceCents,
              expectedDenominations: drawer.denominationsAccurate ? drawer.expectedBalanceDenominations : undefined,
              varianceComments: reconciliationNotes || undefined,
            },
          }),
      }),

    /** The first amounts come into the drawer, the second ones leave it. */
    confirmMakeChange: (rows: DoubleDenominationCount[]) =>
      moveCash({
        loadingText: 'Making change...',
        failureText: 'Error making change',
        send: () =>
          post('make-change', {
            ...frame,
            denominationsIn: toApi(takeSide(rows, 'firstAmount')),
            denominationsOut: toApi(takeSide(rows, 'secondAmount')),
          }),
      }),

    withdrawCash({ type, denominationCounts, comment }: CashWithdrawal) {
      const { method, failureText } = WITHDRAWALS[type];
      return moveCash({
        failureText,
        send: () => post(method, { ...frame, locationId, ...describeCash(denominationCounts), comment }),
      });
    },

    depositCash: (denominationCounts: DenominationCount[]) =>
      moveCash({
        failureText: 'Failed to deposit cash',
        async send() {
          const comment = 'Cash deposit from Digital Safe to Cash Drawer';
          const body = { ...frame, locationId, ...describeCash(denominationCounts), comment };
          // The safe gives what the server has answered for.
          if (!(await post('receive-from-safe', body))) throw new Error('Failed to deposit cash');
        },
      }),
  };
}
