import { EPurchaseType } from '@/core';
import { useLogPurchaseOnce } from '@/features/checkout/paying/useLogPurchaseOnce';
import { type SaleAfterPayment, useSaleAfterPayment } from '@/features/checkout/unclaimed/useSaleAfterPayment';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from './purchaseError';

export interface PrepaidPromotionCheckout
  extends Pick<SaleAfterPayment, 'invoice' | 'getPurchase' | 'onSuccess' | 'onError'> {
  purchaseType: EPurchaseType.PrepaidWash | EPurchaseType.PrepaidPlan;
}

export function usePrepaidPromotionCheckoutGlobal({ purchaseType, ...sale }: PrepaidPromotionCheckout) {
  return useSaleAfterPayment({
    ...sale,
    goods: GOODS[purchaseType],
    onPaid: useLogPurchaseOnce(purchaseType),
    paymentError: PREPAID_PROMOTION_PURCHASE_ERROR,
  });
}

const GOODS = {
  [EPurchaseType.PrepaidWash]: { kind: 'washBook' },
  [EPurchaseType.PrepaidPlan]: { kind: 'prepaidPlan' },
} as const;
