import type { CashSource } from '@/attendant/cash/CashSource';
import { type CashFlowTotals, calculateNetAmount } from '@/common';
import { type ApiDenominations, type CountRecord, readCounts, writeCounts } from '@/features/cash-counts/countRecords';
import type { DenominationCount, DoubleDenominationCount } from '@/features/cash-counts/denominationCounts';
import { isCoinDenomination } from '@/features/cash-counts/denominations';

/** How the drawer's day began. */
export type DrawerOpenState = Partial<CountRecord<'opened'>> & {
  /** Sent back as it came. */
  occurred: string;
  expectedTotalAmountInCents: number;
};

/** What has gone in and out since. */
export type DrawerSummary = Record<
  'sales' | 'refunds' | 'pettyCash' | 'makeChange' | 'reconciliationAdjustment' | 'internalTransfers' | 'bankTransfers',
  CashFlowTotals
>;

export type CashDrawerDetails = DrawerBalance & ({ isOpen: false } | ({ isOpen: true } & DrawerDay));

interface DrawerBalance {
  cashSourceId: number;
  expectedBalanceCents: number;
  denominationsAccurate: boolean;
  expectedBalanceDenominations: ApiDenominations;
  /** Beside each is nothing that was added. */
  expectedDenominationCounts: DoubleDenominationCount[];
}

interface DrawerDay {
  openingBalanceInCents: number;
  openingBalanceDenominationCounts: DenominationCount[];
  transactions: DrawerTransactions;
}

/** In cents. What has left the drawer is negative. */
export type DrawerTransactions = ReturnType<typeof sumUpDay>;

interface DrawerRecords {
  cashSource: CashSource;
  /** Only of an open drawer. */
  day?: { openState: DrawerOpenState; summary: DrawerSummary };
}

export function describeDrawer({ cashSource, day }: DrawerRecords, acceptsCoins: boolean): CashDrawerDetails {
  const isAccepted = ({ denomination }: Pick<DenominationCount, 'denomination'>) =>
    acceptsCoins || !isCoinDenomination(denomination);
  const counts = readCounts(cashSource, 'stored');
  const expectedBalanceCents = cashSource.total_amount_in_cents ?? 0;
  const balance = {
    cashSourceId: cashSource.id,
    expectedBalanceCents,
    denominationsAccurate: cashSource.denominations_accurate ?? false,
    expectedBalanceDenominations: writeCounts(counts, 'api'),
    expectedDenominationCounts: counts
      .filter(isAccepted)
      .map(({ denomination, count }) => ({ denomination, firstAmount: count, secondAmount: 0 })),
  };
  if (!day) return { ...balance, isOpen: false };

  const openingBalanceInCents = day.openState.expectedTotalAmountInCents;
  return {
    ...balance,
    isOpen: true,
    openingBalanceInCents,
    openingBalanceDenominationCounts: readCounts(day.openState, 'opened').filter(isAccepted),
    transactions: sumUpDay(day.summary, openingBalanceInCents, expectedBalanceCents),
  };
}

function sumUpDay(summary: DrawerSummary, openingBalanceInCents: number, expectedCurrentBalanceInCents: number) {
  const changes = {
    cashSalesInCents: calculateNetAmount(summary.sales),
    cashWithdrawalsInCents: 0 - summary.internalTransfers.fromInCents - summary.bankTransfers.fromInCents,
    depositsInCents: summary.internalTransfers.toInCents,
    pettyCashInCents: calculateNetAmount(summary.pettyCash),
    refundsInCents: calculateNetAmount(summary.refunds),
    makeChangeInCents: calculateNetAmount(summary.makeChange),
    adjustmentsInCents: calculateNetAmount(summary.reconciliationAdjustment),
  };
  return {
    openingBalanceInCents,
    ...changes,
    netCashChangeInCents: Object.values(changes).reduce((sum, change) => sum + change, 0),
    // The server's own figure, whatever the changes come to.
    expectedCurrentBalanceInCents,
  };
}
