import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { Product } from '@/features/products/Product';
import type { SelectionItem } from './PrepaidPromotionContext';

/** The plans that have a price at the closest site. */
export function usePlanSelections(products: readonly Product[] | null | undefined): SelectionItem<Product>[] {
  const { closestLocation } = useClosestLocation();
  if (!closestLocation || !products) return [];

  return products
    .filter(({ prices }) => prices.some(({ metadata }) => metadata.PriceGroupId === closestLocation.price_group_id__c))
    .map(plan => ({
      key: plan.id,
      label: plan.name || (plan.stripe_product_id ?? ''),
      value: plan,
      ordinal: plan.ordinal ?? products.length,
    }))
    .sort((one, other) => one.ordinal - other.ordinal);
}
