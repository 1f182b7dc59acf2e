import { getStripePaymentTermLabel } from '@/common';
import { isRecurring } from '@/features/products/keepPrices';
import type { Product, ProductPrice } from '@/features/products/Product';
import { formatInterval } from '@/features/products/prices/intervalLabels';
import { isKnownInterval } from '@/features/products/prices/toIntervalType';
import { calculateSavings } from './calculateSavings';

/** One way to pay for a plan, as its card shows it. */
export interface PriceCardData {
  price: ProductPrice;
  isSelected: boolean;
  /** In cents. */
  amount?: number;
  /** In percent. */
  savings?: number;
  interval: string;
  /** A whole term is paid at once. */
  isPrepaidSubscription: boolean;
}

/** The ways to pay for a plan: first what renews itself, then what is paid in advance. */
export function usePriceCards(
  pricesWithTier: ProductPrice[] | null | undefined,
  selectedPriceId: number | null | undefined,
  product: Product | null | undefined,
): PriceCardData[] | undefined {
  const savings = calculateSavings(product?.prices ?? []);

  const toCard = (price: ProductPrice): PriceCardData => {
    const common = {
      price,
      isSelected: price.id === selectedPriceId,
      interval: getStripePaymentTermLabel(price.metadata, formatInterval(price.interval_type, price.interval_count)),
    };
    if (!isRecurring(price)) {
      return { ...common, amount: price.prepaid_price_in_cents ?? 0, isPrepaidSubscription: true };
    }
    // The tenant's own words say all.
    const hasOwnWords = !!price.metadata.PaymentTermLabelOverride?.trim();
    const amounts = hasOwnWords ? {} : { amount: price.amount ?? 0, savings: savings.get(price.id) };
    return { ...common, ...amounts, isPrepaidSubscription: false };
  };

  const prices = pricesWithTier?.filter(({ interval_type }) => isKnownInterval(interval_type));
  return prices && [...prices.filter(isRecurring), ...prices.filter(price => !isRecurring(price))].map(toCard);
}
