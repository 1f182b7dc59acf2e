import { excludePrepaidTermPricesFromProducts, keepPrices } from '@/features/products/keepPrices';
import type { Product } from '@/features/products/Product';
import type { EligibleProducts } from './useGetEligibleProductsForDeal';

export function selectProductsOfDeal(
  products: Product[],
  { eligibleProductIds, eligiblePriceIds, noRestrictions }: EligibleProducts,
) {
  const isEligible = (ids: number[], id: number) => noRestrictions || !ids.length || ids.includes(id);
  const eligible = products.filter(({ id }) => isEligible(eligibleProductIds, id));
  return excludePrepaidTermPricesFromProducts(keepPrices(eligible, ({ id }) => isEligible(eligiblePriceIds, id)));
}
