import { type DenominationCount, getCountOf } from '@/features/cash-counts/denominationCounts';

/** The line beneath each counter: "Available in Safe: 7". */
export const describeAvailable = (available: DenominationCount[], label: string) =>
  available.map(({ denomination, count }) => ({ denomination, label, labelQuantity: count }));

export const toLimits = (available: DenominationCount[]) =>
  Object.fromEntries(available.map(({ denomination, count }) => [denomination, count]));

export const exceedsAvailable = (counts: DenominationCount[], available: DenominationCount[]) =>
  counts.some(({ denomination, count }) => count > getCountOf(available, denomination));

/** Whoever counts again may find less than they have already given away. */
export const limitCounts = (counts: DenominationCount[], available: DenominationCount[]): DenominationCount[] =>
  counts.map(({ denomination, count }) => ({
    denomination,
    count: Math.min(count, getCountOf(available, denomination)),
  }));

export const subtractCounts = (counts: DenominationCount[], taken: DenominationCount[]): DenominationCount[] =>
  counts.map(({ denomination, count }) => ({ denomination, count: count - getCountOf(taken, denomination) }));

/** Of each kind in the list, as many as there are elsewhere. */
export const takeCounts = (kinds: DenominationCount[], from: DenominationCount[]): DenominationCount[] =>
  kinds.map(({ denomination }) => ({ denomination, count: getCountOf(from, denomination) }));
