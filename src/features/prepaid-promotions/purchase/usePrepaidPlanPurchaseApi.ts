import { EEndpointType, type EPaymentTypeId, type Invoice } from '@/common';
import { type ApiOptions, useApi } from '@/core';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';

export interface PrepaidPlanPurchaseRequest {
  promotionId: number;
  /** The plan. */
  productId: number;
  quantity: number;
  recipients: PrepaidPromotionRecipient[];
  /** The site's external id. */
  locationId: string;
  purchaserZipCode: string;
  destination: InvoiceDestination;
  paymentType: EPaymentTypeId;
}

/** "wallet" leaves in the wallet what it holds. */
export type InvoiceDestination = 'stripe' | 'wallet';

export function usePrepaidPlanPurchaseApi() {
  const { post } = useApi(EEndpointType.User, 'prepaid-plan-purchase');

  return {
    /** The invoice to pay. */
    createPurchase: ({
      promotionId,
      productId,
      quantity,
      recipients,
      locationId,
      purchaserZipCode,
      destination,
      paymentType,
    }: PrepaidPlanPurchaseRequest) =>
      // The server takes these fields and no others, whatever else a caller has.
      post<Invoice>('create-purchase', {
        promotionId,
        productId,
        quantity,
        recipients,
        locationId,
        purchaserZipCode,
        destination,
        paymentType,
      }),
    /** Hands over what is paid. */
    getPurchase: (invoiceId: string, options?: ApiOptions) => post<unknown>('get-purchase', { invoiceId }, options),
  };
}
