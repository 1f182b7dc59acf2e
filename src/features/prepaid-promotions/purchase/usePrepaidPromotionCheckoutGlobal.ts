import { EPurchaseType } from '@/core';
import { useLogPurchaseOnce } from '@/features/checkout/paying/useLogPurchaseOnce';
import type { WashBookGoods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { type SaleAfterPayment, useSaleAfterPayment } from '@/features/checkout/unclaimed/useSaleAfterPayment';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from './purchaseError';

export interface PrepaidPromotionCheckout
  extends Pick<SaleAfterPayment, 'invoice' | 'getPurchase' | 'onSuccess' | 'onError'> {
  purchaseType: EPurchaseType.PrepaidWash | EPurchaseType.PrepaidPlan;
  seller: WashBookGoods['seller'];
}

export function usePrepaidPromotionCheckoutGlobal({ purchaseType, seller, ...sale }: PrepaidPromotionCheckout) {
  return useSaleAfterPayment({
    ...sale,
    goods: purchaseType === EPurchaseType.PrepaidWash ? { kind: 'washBook', seller } : { kind: 'prepaidPlan' },
    onPaid: useLogPurchaseOnce(purchaseType),
    paymentError: PREPAID_PROMOTION_PURCHASE_ERROR,
  });
}
