import type { Product, ProductPrice } from './Product';

/** Without the plans that are left with no price. */
export function keepPrices(products: readonly Product[], isKept: (price: ProductPrice) => boolean): Product[] {
  return products
    .map(product => ({ ...product, prices: product.prices.filter(isKept) }))
    .filter(({ prices }) => prices.length > 0);
}

/** Without the terms that are paid at once. */
export function excludePrepaidTermPricesFromProducts(products: readonly Product[]): Product[] {
  return keepPrices(products, isRecurring);
}

export const isRecurring = ({ prepaid_price_in_cents }: ProductPrice) => prepaid_price_in_cents == null;
