import { EIntervalType } from '@/common/billing/EIntervalType';
import type { Price } from '@/common/billing/Price';
import { getDaysInTerm, getTermLabel } from './billingTerms';
import { toDollars } from './toDollars';

/** Which price of a plan stands on its card. */
export enum EPlanSignUpPriceToDisplay {
  LowestPriceAvailablePerShortestTerm = 1,
  ShortestTermPrice = 2,
}

type Term = Pick<Price, 'interval_count' | 'interval_type'>;
type TermPrice = Term & Pick<Price, 'amount'>;
type TieredTermPrice = TermPrice & Pick<Price, 'metadata'>;

export function getPlanPriceDisplay(
  prices: readonly TieredTermPrice[],
  mode?: EPlanSignUpPriceToDisplay | null,
): string | undefined {
  return mode === EPlanSignUpPriceToDisplay.ShortestTermPrice
    ? getShortestTermDisplay(prices)
    : getLowestPriceDisplay(prices);
}

/** "As low as $19.99/mo", or "$19.99/mo" where there is nothing to choose. */
export function getLowestPriceDisplay(prices: readonly TermPrice[]): string | undefined {
  const price = getLowestPrice(prices);
  if (price?.amount == null) return undefined;
  return `${prices.length > 1 ? 'As low as ' : ''}${toDollars(price.amount)}${termLabelOf(price)}`;
}

export function getShortestTermDisplay(prices: readonly TieredTermPrice[]): string | undefined {
  const price = getShortestTermPrice(prices);
  const amount = price?.amount ?? price?.metadata.Tiers?.[0]?.AmountPerUnit;
  return price && amount != null ? `${toDollars(amount)}${termLabelOf(price)}` : undefined;
}

/** The smallest amount, whatever its term; the first of equal ones. */
export function getLowestPrice<P extends Pick<Price, 'amount'>>(prices: readonly P[]): P | undefined {
  return firstWithLeast(prices, ({ amount }) => amount ?? Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY);
}

/** The shortest term, whatever its amount; the first of equal ones. */
export function getShortestTermPrice<P extends Term>(prices: readonly P[]): P | undefined {
  return firstWithLeast(prices, price => getDaysInTerm(...termOf(price)), Number.MAX_SAFE_INTEGER);
}

function firstWithLeast<P>(prices: readonly P[], measure: (price: P) => number, below: number) {
  let best: P | undefined;
  let least = below;
  for (const price of prices) {
    const size = measure(price);
    if (size < least) {
      least = size;
      best = price;
    }
  }
  return best;
}

function termLabelOf(price: Term) {
  return getTermLabel(...termOf(price));
}

function termOf({ interval_type, interval_count }: Term) {
  return [interval_type ?? EIntervalType.MONTH, interval_count ?? 1] as const;
}
