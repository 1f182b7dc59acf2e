import { getLowestPrice, getShortestTermPrice, type Price } from '@/common';

export type TermPrice = Pick<Price, 'interval_type' | 'interval_count'> & {
  /** In dollars. */
  ammount: number;
};

type Prices = readonly Price[] | null | undefined;

/** The smallest amount, whatever its term. */
export function lowestPrice(prices: Prices): TermPrice | undefined {
  return toTermPrice(getLowestPrice(prices ?? []));
}

/** The smallest amount of any term, in dollars; 0 without a price. */
export function lowestMonthlyPriceAmmount(prices: Prices): number {
  return lowestPrice(prices)?.ammount ?? 0;
}

/** The price of the shortest term, whatever its amount. */
export function smallestTermPrice(prices: Prices): TermPrice | undefined {
  return toTermPrice(getShortestTermPrice(prices ?? []));
}

function toTermPrice(price: Price | undefined): TermPrice | undefined {
  return price && { ammount: (price.amount ?? 0) / 100, ...termOf(price) };
}

const termOf = ({ interval_type, interval_count }: Price) => ({ interval_type, interval_count });
