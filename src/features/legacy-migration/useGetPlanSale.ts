import { useProductsContext } from '@/features/products/ProductsContext';
import type { PosPlan } from './PosPlan';

/** Whether the platform sells what a plan of the earlier system becomes. Its price may have ended, or never been known. */
export type PlanSale = 'sold' | 'ended' | 'unknown';

export function useGetPlanSale() {
  const { findPriceById, findPriceProduct, loading } = useProductsContext();

  return (plan?: Pick<PosPlan, 'zud_price_id'>): PlanSale => {
    // Until the plans are there, nothing speaks against it. Before the payment it's looked at again.
    if (plan && loading) return 'sold';
    const price = findPriceById(plan?.zud_price_id);
    const product = findPriceProduct(plan?.zud_price_id);
    if (!price || !product) return 'unknown';
    return price.active && product.active ? 'sold' : 'ended';
  };
}
