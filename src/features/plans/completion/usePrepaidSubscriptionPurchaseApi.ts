import type { EAppIdId, EPaymentTypeId, Invoice } from '@/common';
import { type ApiOptions, createDynamicErrorHandler, usePrepaidSubscriptionApi } from '@/core';

export interface PrepaidSubscriptionPurchase {
  /** External, as is the site's. */
  accountId: string;
  priceId: number;
  locationId: string;
  appId: EAppIdId;
  purchaserZipCode: string;
  paymentTypeId: EPaymentTypeId;
  paymentMethodId?: string;
  vehicleId?: number;
}

/** Buys a plan for a whole term that is paid at once. */
export function usePrepaidSubscriptionPurchaseApi() {
  const { post } = usePrepaidSubscriptionApi();
  return {
    /** The invoice to pay. The server's own reason says why there is none. */
    createPurchase: (purchase: PrepaidSubscriptionPurchase) =>
      post<Invoice>('create-purchase', purchase, { handleError: createDynamicErrorHandler('PREPAID_TERM_ERROR') }),
    /** Lets the paid term begin. */
    getPurchase: (invoiceId: string, options?: ApiOptions) => post<unknown>('get-purchase', { invoiceId }, options),
  };
}
