import { _BILL_DENOMINATIONS, _COIN_DENOMINATIONS, type EDenominationCents } from './denominations';

/** So many pieces of one kind. Lists of them go from $1 up to $100, then from the quarter down to the penny. */
export interface DenominationCount {
  denomination: EDenominationCents;
  count: number;
}

/** Two counts of one kind that are entered side by side. */
export interface DoubleDenominationCount {
  denomination: EDenominationCents;
  firstAmount: number;
  secondAmount: number;
}

export interface DenominationCountVariance {
  denomination: EDenominationCents;
  expectedQuantity: number;
  countedQuantity: number;
}

/** Nothing of each kind that the site takes. */
export function getDefaultDenominationCounts(acceptsCoins: boolean): DenominationCount[] {
  return [..._BILL_DENOMINATIONS, ...(acceptsCoins ? _COIN_DENOMINATIONS : [])].map(toNoPieces);
}

export const getDefaultBillCounts = () => _BILL_DENOMINATIONS.map(toNoPieces);

const toNoPieces = (denomination: EDenominationCents): DenominationCount => ({ denomination, count: 0 });

export function getCentsFromDenominationCounts(counts: DenominationCount[]) {
  return counts.reduce((cents, { denomination, count }) => cents + denomination * count, 0);
}

export function getDollarAmountFromDenominationCounts(counts: DenominationCount[]) {
  return getCentsFromDenominationCounts(counts) / 100;
}

export function getTotalCountFromDenominationCounts(counts: DenominationCount[]) {
  return counts.reduce((pieces, { count }) => pieces + count, 0);
}

export function getCountOf(counts: DenominationCount[], wanted: EDenominationCents) {
  return counts.find(({ denomination }) => denomination === wanted)?.count ?? 0;
}

/** One side of counts that were entered side by side. */
export function takeSide(rows: DoubleDenominationCount[], side: 'firstAmount' | 'secondAmount'): DenominationCount[] {
  return rows.map(row => ({ denomination: row.denomination, count: row[side] }));
}
