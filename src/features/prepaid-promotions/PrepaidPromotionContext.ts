import type { EPrepaidPromotionType, WashTypePricing } from '@/common';
import { initializeContext } from '@/core';
import type { Product } from '@/features/products/Product';
import type { PrepaidPromotion } from './PrepaidPromotion';

/** What is sold ahead of its use at the customer's site. */
export interface PrepaidPromotionContextValue {
  /** The promotions of the chosen kind. Missing until they have come, and when they can't be had. */
  promotions?: PrepaidPromotion[];
  washTypes: SelectionItem<PrepaidWashType>[];
  plans: SelectionItem<Product>[];
  /** Of the site. */
  priceGroupId?: number | null;
  /** Without one, all kinds are shown. */
  promotionType?: EPrepaidPromotionType;
  /** Chooses the kind, or none if it is the chosen one. */
  togglePromotionType: (type: EPrepaidPromotionType) => void;
  loading: boolean;
  /** Loads again what is missing. */
  retry: () => Promise<unknown>;
}

/** One of the things that a promotion can be bought for, as a list of choices needs it. */
export interface SelectionItem<Value> {
  key: number;
  label: string;
  value: Value;
  ordinal: number;
}

export interface PrepaidWashType extends WashTypePricing {
  id: number;
  /** By which requests name the wash type. */
  external_id__c: string;
  name: string;
  display_name?: string | null;
  ordinal__c?: number | null;
}

export const [PrepaidPromotionContext, usePrepaidPromotionContext, PrepaidPromotionContextProvider] =
  initializeContext<PrepaidPromotionContextValue>('Prepaid Promotions');
