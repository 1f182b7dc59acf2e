import { initializeContext } from '@/core';
import type { PlanPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import type { Product } from '@/features/products/Product';

interface PrepaidPlansContextValue {
  promotions?: PlanPromotion[];
  loadingPromotions: boolean;
  retryPromotions: () => unknown;
  /** That the chosen promotion can be bought for. */
  plans?: SelectionItem<Product>[];
  priceGroupId?: number | null;

  selectedPromotion?: PlanPromotion;
  selectedPlan: Product | null;
  /** One plan each. */
  selectedQuantity: number;
  recipients: PrepaidPromotionRecipient[];

  /** Starts the choice anew. */
  setSelectedPromotion: (promotion: PlanPromotion) => void;
  setSelectedPlan: (plan: Product | null) => void;
  /** Whoever was to get some is asked for again. */
  setSelectedQuantity: (quantity: number) => void;
  setRecipients: (recipients: PrepaidPromotionRecipient[]) => void;
}

export const [PrepaidPlansContext, usePrepaidPlansContext, PrepaidPlansContextProvider] =
  initializeContext<PrepaidPlansContextValue>('Prepaid Plans Context');
