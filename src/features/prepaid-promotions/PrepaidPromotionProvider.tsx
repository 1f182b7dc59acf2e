import { type PropsWithChildren, use, useState } from 'react';
import type { EPrepaidPromotionType } from '@/common';
import { initializeContext } from '@/core';
import { getPromotionKey, isPlanPromotion, type PrepaidPromotion } from './PrepaidPromotion';
import { PrepaidPromotionContextProvider } from './PrepaidPromotionContext';
import { type PromotionsOnSale, usePromotionsOnSale } from './usePromotionsOnSale';

/** Each has a choice of the kind of its own. One that stands within another shows what that one has loaded. */
export function PrepaidPromotionProvider({ children }: PropsWithChildren) {
  const loadedAbove = use(PromotionsOnSaleContext);
  const choice = <KindOfPromotion>{children}</KindOfPromotion>;
  return loadedAbove ? choice : <PromotionsOnSaleLoader>{choice}</PromotionsOnSaleLoader>;
}

const [PromotionsOnSaleContext, usePromotionsOnSaleContext, PromotionsOnSaleContextProvider] =
  initializeContext<PromotionsOnSale>('Prepaid Promotions');

function PromotionsOnSaleLoader({ children }: PropsWithChildren) {
  return <PromotionsOnSaleContextProvider value={usePromotionsOnSale()}>{children}</PromotionsOnSaleContextProvider>;
}

function KindOfPromotion({ children }: PropsWithChildren) {
  const [promotionType, setPromotionType] = useState<EPrepaidPromotionType>();
  const { promotions, ...onSale } = usePromotionsOnSaleContext();

  return (
    <PrepaidPromotionContextProvider
      value={{
        ...onSale,
        promotions: promotions?.filter(
          promotion =>
            (!promotionType || getPromotionKey(promotion).promotionType === promotionType) &&
            isSoldHere(promotion, onSale.plans),
        ),
        promotionType,
        togglePromotionType: type => setPromotionType(present => (present === type ? undefined : type)),
      }}
    >
      {children}
    </PrepaidPromotionContextProvider>
  );
}

function isSoldHere(promotion: PrepaidPromotion, plans: PromotionsOnSale['plans']) {
  if (!isPlanPromotion(promotion)) return true;
  return !!promotion.prepaidPlanPromotionPlans?.some(({ product_id }) => plans.some(({ key }) => key === product_id));
}
