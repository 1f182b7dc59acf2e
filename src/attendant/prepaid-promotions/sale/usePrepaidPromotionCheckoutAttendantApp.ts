import { useCounterSale } from '@/attendant/counter/useCounterSale';
import { EEndpointType } from '@/common';
import { useModal } from '@/core';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from '@/features/prepaid-promotions/purchase/purchaseError';
import {
  type PrepaidPromotionCheckout,
  usePrepaidPromotionCheckoutGlobal,
} from '@/features/prepaid-promotions/purchase/usePrepaidPromotionCheckoutGlobal';

interface PrepaidPromotionCheckoutAttendantApp
  extends Pick<PrepaidPromotionCheckout, 'purchaseType' | 'getPurchase'>,
    Pick<InvoiceHolder, 'invoice' | 'payBy' | 'payInvoice'> {
  /** While the invoice loads or changes. */
  loadingInvoice: boolean;
  onPurchaseSuccess: () => unknown;
  /** Keeps a card that is typed in at the lane from being saved. */
  disableSavePaymentMethod?: boolean;
}

/** Staff are paid for a wash book or a prepaid plan. */
export function usePrepaidPromotionCheckoutAttendantApp({
  loadingInvoice,
  purchaseType,
  getPurchase,
  onPurchaseSuccess,
  ...payment
}: PrepaidPromotionCheckoutAttendantApp) {
  const { showError } = useModal();
  const sale = usePrepaidPromotionCheckoutGlobal({
    invoice: payment.invoice,
    purchaseType,
    seller: EEndpointType.Attendant,
    getPurchase,
    onSuccess: onPurchaseSuccess,
    onError: showError,
  });

  return {
    loadingInvoice,
    ...useCounterSale({ ...payment, sale, noInvoiceError: PREPAID_PROMOTION_PURCHASE_ERROR }),
  };
}
