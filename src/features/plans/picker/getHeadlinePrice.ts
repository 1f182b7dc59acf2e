import { EPlanSignUpPriceToDisplay, type Price } from '@/common';
import { formatPrice } from './formatPrice';
import { getTermLabel } from './getTermLabel';
import { lowestMonthlyPriceAmmount, lowestPrice, smallestTermPrice } from './termPrices';

/** The price that stands for all prices of a plan. By default it is the lowest of them. */
export function getHeadlinePrice(prices: readonly Price[], mode?: EPlanSignUpPriceToDisplay | null) {
  const lowest = lowestPrice(prices);
  if (mode !== EPlanSignUpPriceToDisplay.ShortestTermPrice) {
    return {
      isFromPrice: prices.length > 1,
      price: formatPrice(lowestMonthlyPriceAmmount(prices)),
      termLabel: labelTerm(lowest),
    };
  }
  const smallest = smallestTermPrice(prices);
  return { isFromPrice: false, price: formatPrice(smallest?.ammount ?? 0), termLabel: labelTerm(smallest ?? lowest) };
}

function labelTerm(price: Pick<Price, 'interval_type' | 'interval_count'> | undefined) {
  return price ? getTermLabel(price.interval_type, price.interval_count ?? 1) : '';
}
