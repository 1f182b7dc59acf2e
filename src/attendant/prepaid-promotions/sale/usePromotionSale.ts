import { useState } from 'react';
import type { EPrepaidPromotionType } from '@/common';
import { useOnChange } from '@/core';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { usePrepaidPromotionContext } from '@/features/prepaid-promotions/PrepaidPromotionContext';

interface Chosen<Promotion, Choice, Part> {
  selectedPromotion?: Promotion;
  /** What the promotion is bought for. */
  choice: Choice | null;
  /** How often it is bought. */
  selectedQuantity: number;
  /** Who or what gets how much of it. */
  parts: Part[];
}

/** What staff have chosen so far of a promotion that they sell. */
export function usePromotionSale<Promotion extends PrepaidPromotion, Choice, Part>(
  type: EPrepaidPromotionType,
  isOfType: (promotion: PrepaidPromotion) => promotion is Promotion,
) {
  const { promotions, priceGroupId, loading, retry, promotionType, togglePromotionType } = usePrepaidPromotionContext();
  const [chosen, setChosen] = useState<Chosen<Promotion, Choice, Part>>({
    choice: null,
    selectedQuantity: 1,
    parts: [],
  });

  useOnChange(() => {
    if (promotionType !== type) togglePromotionType(type);
  }, []);

  const change = (changes: Partial<typeof chosen>) => setChosen(present => ({ ...present, ...changes }));

  return {
    ...chosen,
    promotions: promotions?.filter(isOfType),
    loadingPromotions: loading,
    retryPromotions: retry,
    priceGroupId,
    change,
    setSelectedPromotion: (selectedPromotion: Promotion) =>
      change({ selectedPromotion, choice: null, selectedQuantity: 1, parts: [] }),
  };
}
