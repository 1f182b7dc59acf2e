import type { Invoice } from '@/common';
import { type ApiOptions, ErrorUtility } from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { useOneAtATime } from '@/ui';
import type { Goods } from './UnclaimedPurchase';
import { useClaimedPayment } from './useClaimedPayment';

export interface SaleAfterPayment {
  invoice: Invoice | null | undefined;
  goods: Goods;
  /** Hands over what is paid. Asked again, the server hands over nothing more. */
  getPurchase: (invoiceId: string, options: ApiOptions) => Promise<unknown>;
  onPaid?: (invoice: Invoice) => unknown;
  onSuccess: () => unknown;
  onError: (message: string) => unknown;
  /** What people read whose payment took nothing. */
  paymentError: string;
}

/** Makes a purchase of a payment. Where that fails, the next attempt finds the invoice paid and comes here again. */
export function useSaleAfterPayment({
  invoice,
  goods,
  getPurchase,
  onPaid,
  onSuccess,
  onError,
  paymentError,
}: SaleAfterPayment) {
  const { claimPayment, isPaying, getGoods } = useClaimedPayment(invoice, goods);
  const { isBusy, run } = useOneAtATime();

  const finish = async (status: EPaymentSheetStatus) => {
    if (!invoice) throw new Error('There is no invoice to get a purchase for.');
    if (status !== EPaymentSheetStatus.Paid) throw new Error(`The payment of ${invoice.id} ended with "${status}".`);
    await goOn(() => onPaid?.(invoice));
    await getGoods(options => getPurchase(invoice.id, options), 'purchase');
    await goOn(onSuccess);
  };

  return {
    isProcessingPayment: isPaying || isBusy,
    /** Every payment of the invoice goes through this. */
    claimPayment,
    async processPaymentWithStatus(status: EPaymentSheetStatus) {
      if (status === EPaymentSheetStatus.Canceled) return;
      await run(() => finish(status)).catch(error => {
        ErrorUtility.captureError(error);
        onError(getPaymentMessage(error, paymentError));
      });
    },
  };
}
