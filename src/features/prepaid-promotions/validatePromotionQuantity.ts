import { getPurchaseLimitErrorMessage } from '@/common';
import type { PrepaidPromotion } from './PrepaidPromotion';

/** Whether one purchase may hold so many of the promotion, or else what to say about it. */
export function validatePromotionQuantity(
  promotion: PrepaidPromotion | null | undefined,
  currentQuantity: number,
): true | string {
  const purchaseLimit = promotion?.prepaidPromotionDetail.purchase_limit;
  if (!purchaseLimit || currentQuantity <= purchaseLimit) return true;
  return getPurchaseLimitErrorMessage({ purchaseLimit, currentQuantity, quantityPreviouslyPurchased: 0 });
}
