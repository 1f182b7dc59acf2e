import { useBrandingContext, useDynamicApi, useFetchDataByKey, usePrepaidWashApi } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { useProductsContext } from '@/features/products/ProductsContext';
import type {
  PlanPromotionRow,
  PrepaidPromotion,
  PromotionDetail,
  WashPromotion,
  WashPromotionRow,
} from './PrepaidPromotion';
import type { PrepaidWashType } from './PrepaidPromotionContext';
import { queryPlanPromotions, queryWashTypes } from './promotionQueries';
import { usePlanSelections } from './usePlanSelections';
import { useWashTypeSelections } from './useWashTypeSelections';

export type PromotionsOnSale = ReturnType<typeof usePromotionsOnSale>;

/** What the closest site sells ahead of its use, and what it can be bought for. Without a site that is nothing. */
export function usePromotionsOnSale() {
  const { post } = usePrepaidWashApi();
  const { dynamic } = useDynamicApi();
  const { brand } = useBrandingContext();
  const { closestLocation, loadingLocation } = useClosestLocation();
  const products = useProductsContext();

  const locationId = closestLocation?.external_id__c;
  const priceGroupId = closestLocation?.price_group_id__c;
  const key = locationId && [locationId, priceGroupId, brand?.id].join();

  const getPromotions = async () => {
    const [washBooks, plans] = await Promise.all([
      post<WashBookAnswer[]>('get', { locationId, brandId: brand?.id }),
      dynamic<PlanPromotionAnswer>(queryPlanPromotions(brand?.id)),
    ]);
    return mergePromotions(washBooks, plans);
  };
  const promotions = useFetchDataByKey(key, getPromotions, { followsAccount: false });
  const washTypes = useFetchDataByKey(
    key,
    () => dynamic<PrepaidWashType>('washTypes', queryWashTypes(locationId ?? '')),
    { followsAccount: false },
  );

  // Without what it is for, nothing can be bought.
  const isComplete = !!washTypes.data && !!products.allProducts;

  return {
    promotions: (isComplete && promotions.data) || (key || loadingLocation ? undefined : []),
    washTypes: useWashTypeSelections(washTypes.data),
    plans: usePlanSelections(products.allProducts),
    priceGroupId,
    // What is there stays while it is loaded again: someone may be choosing from it.
    loading:
      isAwaited(promotions) ||
      isAwaited(washTypes) ||
      (!products.allProducts && products.loading) ||
      (!key && loadingLocation),
    async retry() {
      await Promise.all([promotions.retry(), washTypes.retry(), !products.allProducts && products.refresh()]);
    },
  };
}

const isAwaited = ({ data, loading }: { data: unknown; loading: boolean }) => !data && loading;

type WashBookAnswer = WashPromotionRow & { prepaidPromotionDetail: PromotionDetail };
type PlanPromotionAnswer = PromotionDetail & { prepaidPlanPromotion: PlanPromotionRow };

/** In the order of the shop window. */
function mergePromotions(washBooks: WashBookAnswer[], plans: PlanPromotionAnswer[]): PrepaidPromotion[] {
  return [
    ...washBooks.map(
      (washBook): WashPromotion => ({
        ...washBook,
        prepaidPromotionDetail: { ...washBook.prepaidPromotionDetail, prepaidWashPromotion: washBook },
      }),
    ),
    ...plans.map(detail => ({ ...detail.prepaidPlanPromotion, prepaidPromotionDetail: detail })),
  ].sort((one, other) => one.prepaidPromotionDetail.ordinal - other.prepaidPromotionDetail.ordinal);
}
