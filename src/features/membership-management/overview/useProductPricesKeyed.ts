import type { ProductPrice } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';

/** Finds the prices of all plans by one of their fields. */
export function useProductPricesKeyed(key: keyof ProductPrice): Partial<Record<string, ProductPrice>> {
  const { pricesKeyedById } = useProductsContext();
  return Object.fromEntries(Object.values(pricesKeyedById).map(price => [price[key], price]));
}
