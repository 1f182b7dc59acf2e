import type { EAccountType } from '@/common';
import type { StripeSubscription } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { indexProducts } from './indexProducts';
import type { Product } from './Product';
import { selectOfferedProducts } from './selectOfferedProducts';
import { useFetchProducts } from './useFetchProducts';

export type ProductsContextValue = ReturnType<typeof useProductsContextProvider>;

/** The membership plans, and which of them the customer may take at their site. */
export function useProductsContextProvider(
  accountType: EAccountType,
  selectedSubscription: StripeSubscription | null | undefined,
) {
  const { refreshLocations } = useLocationContext();
  const { closestLocation, loadingLocation } = useClosestLocation();
  const { allProducts, loading, isError, retry } = useFetchProducts();
  const hasSite = Boolean(closestLocation);
  const priceGroupId = closestLocation?.price_group_id__c;

  return {
    allProducts,
    ...(allProducts && hasSite
      ? selectOfferedProducts(allProducts, priceGroupId, { accountType, selectedSubscription })
      : NOTHING_OFFERED),
    ...indexProducts(allProducts ?? NO_PRODUCTS),
    loading: loading || loadingLocation,
    isError,
    refresh: async () => {
      await Promise.all([refreshLocations(), retry()]);
    },
  };
}

const NO_PRODUCTS: Product[] = [];

const NOTHING_OFFERED: Partial<ReturnType<typeof selectOfferedProducts>> = {};
