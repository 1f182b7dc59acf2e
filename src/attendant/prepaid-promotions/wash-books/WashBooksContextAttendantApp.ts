import { initializeContext } from '@/core';
import type { WashPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { PrepaidWashType, SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';

/** Washes that are loaded onto a card. */
export interface CardAllocation {
  cardNumber: string;
  quantity: number;
}

interface WashBooksContextValue {
  promotions?: WashPromotion[];
  loadingPromotions: boolean;
  retryPromotions: () => unknown;
  /** That the chosen promotion can be bought for. */
  washTypes?: SelectionItem<PrepaidWashType>[];
  priceGroupId?: number | null;

  selectedPromotion?: WashPromotion;
  selectedWash: SelectionItem<PrepaidWashType> | null;
  /** How often the promotion is bought. */
  selectedQuantity: number;
  allocations: CardAllocation[];

  /** Starts the choice anew. */
  setSelectedPromotion: (promotion: WashPromotion) => void;
  setSelectedWash: (washType: SelectionItem<PrepaidWashType> | null) => void;
  setSelectedQuantity: (quantity: number) => void;
  setAllocations: (allocations: CardAllocation[]) => void;
}

export const [WashBooksContextAttendantApp, useWashBooksContextAttendantApp, WashBooksContextProviderAttendantApp] =
  initializeContext<WashBooksContextValue>('Wash Books Context Attendant App');
