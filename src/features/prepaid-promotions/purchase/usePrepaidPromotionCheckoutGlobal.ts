import type { Invoice } from '@/common';
import { EPurchaseType, ErrorUtility } from '@/core';
import { getUnfinishedMessage } from '@/features/checkout/paying/getUnfinishedMessage';
import { goOn } from '@/features/checkout/paying/goOn';
import { useLogPurchaseOnce } from '@/features/checkout/paying/useLogPurchaseOnce';
import { useClaimedPayment } from '@/features/checkout/unclaimed/useClaimedPayment';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { useOneAtATime } from '@/ui';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from './purchaseError';

export interface PrepaidPromotionCheckout {
  invoice: Invoice | null | undefined;
  purchaseType: EPurchaseType.PrepaidWash | EPurchaseType.PrepaidPlan;
  /** Hands over what is paid. Asked again, the server hands over nothing more. */
  getPurchase: (invoiceId: string) => Promise<unknown>;
  onSuccess: () => unknown;
  onError: (message: string) => unknown;
}

/** Makes a purchase of a payment. Where that fails, the next attempt finds the invoice paid and comes here again. */
export function usePrepaidPromotionCheckoutGlobal({
  invoice,
  purchaseType,
  getPurchase,
  onSuccess,
  onError,
}: PrepaidPromotionCheckout) {
  const logPurchaseOnce = useLogPurchaseOnce(purchaseType);
  const { claimPayment, endClaim } = useClaimedPayment(invoice, GOODS[purchaseType]);
  const { isBusy: isProcessingPayment, run } = useOneAtATime();

  const finish = async (status: EPaymentSheetStatus) => {
    if (!invoice) throw new Error('There is no invoice to get a purchase for.');
    if (status !== EPaymentSheetStatus.Paid) throw new Error(`The payment of ${invoice.id} ended with "${status}".`);
    logPurchaseOnce(invoice);
    await getPurchase(invoice.id);
    await endClaim();
    await goOn(onSuccess);
  };

  return {
    isProcessingPayment,
    /** Every payment of the invoice goes through this. */
    claimPayment,
    async processPaymentWithStatus(status: EPaymentSheetStatus) {
      if (status === EPaymentSheetStatus.Canceled) return;
      await run(() => finish(status)).catch(error => {
        ErrorUtility.captureError(error);
        onError(
          status === EPaymentSheetStatus.Paid ? getUnfinishedMessage('purchase') : PREPAID_PROMOTION_PURCHASE_ERROR,
        );
      });
    },
  };
}

const GOODS = {
  [EPurchaseType.PrepaidWash]: { kind: 'washBook' },
  [EPurchaseType.PrepaidPlan]: { kind: 'prepaidPlan' },
} as const;
