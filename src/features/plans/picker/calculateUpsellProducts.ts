import type { Product } from '@/features/products/Product';

/** The plans among those given that can be had on top of this one. */
export function calculateUpsellProducts(
  products: Product[] | null | undefined,
  baseProduct: Product | null | undefined,
): Product[] | undefined {
  const upsellIds = new Set(baseProduct?.upsellPlanMappings.map(({ upsell_plan_id }) => upsell_plan_id));
  return products?.filter(({ id }) => upsellIds.has(id));
}
