import { parseStripePriceMetadata } from '@/common';
import { useFetchDataWithDependencies, useProductsApi, useRetryWhileMissing } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { Product } from './Product';

/** All membership plans with all their prices, and with the pictures for the customer's site. */
export function useFetchProducts() {
  const { post } = useProductsApi();
  const { loadingLocations } = useLocationContext();
  const { closestLocation } = useClosestLocation();
  // Plans asked for before the sites have come would be asked for once more right after.
  const isSiteExpected = loadingLocations && !closestLocation;
  const priceGroupId = closestLocation?.price_group_id__c || NO_PRICE_GROUP;

  // Another site of the same price group has the same plans: the closest by zip code comes before the closest one.
  const loader = useFetchDataWithDependencies(
    async () => {
      if (isSiteExpected) return null;
      const products = await post<Product[] | undefined>('get-all-products', describeProducts(priceGroupId));
      return products?.map(readProduct);
    },
    [priceGroupId, isSiteExpected],
    { followsAccount: false },
  );
  // Without them no plan has a name, in the whole app.
  useRetryWhileMissing(loader);
  const { data, loading, isError, retry } = loader;

  return { allProducts: data ?? undefined, loading: loading || (!data && !isError), isError, retry };
}

/** As the server has sent it. */
export function readProduct(product: Product): Product {
  return {
    ...product,
    prices: product.prices.map(price => ({ ...price, metadata: parseStripePriceMetadata(price.metadata) ?? {} })),
    upsellPlanMappings: product.upsellPlanMappings ?? [],
    basePlanMappings: product.basePlanMappings ?? [],
    planPriceGroupImages: product.planPriceGroupImages ?? [],
  };
}

const NO_PRICE_GROUP = -1;

function describeProducts(priceGroupId: number) {
  return {
    orderBy: { 'product.ordinal': 'ASC', 'prices.ordinal': 'ASC' },
    joins: [
      {
        relation: 'prices',
        type: 'Inner',
        joins: [
          {
            relation: 'promotionCode',
            type: 'Left',
            condition: 'promotionCode.active = true',
            selectColumns: ['id', 'code'],
          },
        ],
      },
      {
        relation: 'basePlanMappings',
        type: 'Left',
        condition:
          'EXISTS (SELECT 1 FROM stripe.product where product.id = basePlanMappings.base_plan_id AND product.active = true)',
      },
      {
        relation: 'upsellPlanMappings',
        type: 'Left',
        condition:
          'EXISTS (SELECT 1 FROM stripe.product WHERE product.id = upsellPlanMappings.upsell_plan_id AND product.active = true)',
      },
      {
        relation: 'planPriceGroupImages',
        type: 'Left',
        condition: 'planPriceGroupImages.price_group_id = :priceGroupId',
        parameters: { priceGroupId },
      },
    ],
  };
}
