import type { Product, ProductPrice } from './Product';

type PriceId = number | null | undefined;

/** Finds plans and prices, also those that are no longer sold. */
export function indexProducts(products: readonly Product[]) {
  const prices = products.flatMap(product => product.prices);
  const productsKeyedById = keyBy(products, ({ id }) => id);
  const pricesKeyedById = keyBy(prices, ({ id }) => id);
  const priceIdToProductIdMap: Record<number, number> = Object.fromEntries(
    products.flatMap(product => product.prices.map(price => [price.id, product.id])),
  );

  const findPriceById = (priceId: PriceId): ProductPrice | undefined => pricesKeyedById[priceId ?? 0];

  const findPriceProduct = (priceId: PriceId): Product | undefined =>
    productsKeyedById[priceIdToProductIdMap[priceId ?? 0] ?? 0];

  return {
    productsKeyedById,
    pricesKeyedById,
    priceIdToProductIdMap,
    findPriceById,
    findPriceProduct,

    findChildPrices: (priceId: PriceId) =>
      findPriceProduct(priceId)?.prices.filter(price => price.parent_product_price_id === priceId),

    getPlanNameByPriceId: (priceId: PriceId) => findPriceProduct(priceId)?.name || 'Unlimited Membership',
  };
}

function keyBy<Item>(items: readonly Item[], getKey: (item: Item) => number): Record<number, Item> {
  return Object.fromEntries(items.map(item => [getKey(item), item]));
}
