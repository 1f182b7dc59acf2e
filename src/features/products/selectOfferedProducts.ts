import { calculateHasJoined, EAccountType, EPriceType } from '@/common';
import type { StripeSubscription } from '@/core';
import { keepPrices } from './keepPrices';
import type { Product, ProductPrice } from './Product';
import { toIntervalType } from './prices/toIntervalType';

type Customer = {
  accountType: EAccountType;
  selectedSubscription?: StripeSubscription | null;
};

/** What is for sale where this price group holds: to accounts of the customer's type, to anyone, and to the customer. */
export function selectOfferedProducts(
  products: readonly Product[],
  priceGroupId: number | null | undefined,
  { accountType, selectedSubscription }: Customer,
) {
  const onSale = keepPrices(
    products.filter(({ active }) => active),
    ({ active, parent_product_price_id, metadata }) =>
      active && !parent_product_price_id && (metadata.PriceGroupId ?? null) === (priceGroupId ?? null),
  );
  // Accounts of a type that is newer than this build are offered nothing.
  const priceType = PRICE_TYPES[accountType];
  const forAccountType =
    priceGroupId && priceType ? keepPrices(onSale, ({ metadata }) => metadata.Type === priceType) : [];

  return {
    allActiveProducts: forAccountType,
    standardProductsForPriceGroup: filterUpsellMappings(
      keepPrices(onSale, ({ metadata }) => metadata.Type === EPriceType.Standard),
    ),
    // A member stays with the billing period of their membership. Whoever was one joins anew.
    productsForCurrentUser: filterUpsellMappings(
      selectedSubscription && calculateHasJoined(selectedSubscription)
        ? keepPrices(forAccountType, hasTermOf(selectedSubscription))
        : forAccountType,
    ),
  };
}

const PRICE_TYPES: Record<EAccountType, EPriceType> = {
  [EAccountType.Standard]: EPriceType.Standard,
  [EAccountType.Fleet]: EPriceType.Fleet,
  [EAccountType.FleetPayPerWash]: EPriceType.Fleet,
  [EAccountType.Employee]: EPriceType.Employee,
};

function hasTermOf({ items }: StripeSubscription) {
  const { interval, interval_count } = items.data[0]?.price?.recurring ?? {};
  if (!interval || !interval_count) return () => false;

  const type = toIntervalType(interval);
  return (price: ProductPrice) => price.interval_type === type && price.interval_count === interval_count;
}

/** Upgrades that are not for sale themselves are not offered either. */
function filterUpsellMappings(products: readonly Product[]): Product[] {
  const ids = new Set(products.map(({ id }) => id));
  return products.map(product => ({
    ...product,
    upsellPlanMappings: product.upsellPlanMappings.filter(({ upsell_plan_id }) => ids.has(upsell_plan_id)),
  }));
}
