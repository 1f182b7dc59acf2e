import {
  type DenominationCount,
  getCountOf,
  getDefaultBillCounts,
  getTotalCountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';

/**
 * How many bills of each value there are, by whole dollars. Under "0" are those that the machine couldn't tell: they
 * may be any.
 */
export type BillLevels = Record<string, number>;

export const getTotalBills = (levels: BillLevels) => Object.values(levels).reduce((sum, count) => sum + count, 0);

/** In dollars. */
export const getTotalValueFromMap = (levels: BillLevels) =>
  Object.entries(levels).reduce((sum, [dollars, count]) => sum + Number(dollars) * count, 0);

export const readBillLevels = (levels: BillLevels): DenominationCount[] =>
  getDefaultBillCounts().map(({ denomination }) => ({ denomination, count: levels[denomination / 100] ?? 0 }));

/** Whether the cashbox can't hold so many bills, also when those that the machine couldn't tell are the missing ones. */
export function exceedsCashbox(counts: DenominationCount[], cashbox: BillLevels) {
  const known = readBillLevels(cashbox);
  const missing = counts.reduce(
    (sum, { denomination, count }) => sum + Math.max(count - getCountOf(known, denomination), 0),
    0,
  );
  return missing > (cashbox[0] ?? 0) || getTotalCountFromDenominationCounts(counts) > getTotalBills(cashbox);
}

export const getProgress = (count: number, capacity: number) => Math.min(count / capacity, 1);
