import { EEndpointType, EPaymentTypeId, type Invoice } from '@/common';
import { useApi } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import type { InvoiceDestination } from '@/features/prepaid-promotions/purchase/usePrepaidPlanPurchaseApi';
import { usePurchaseInvoice } from './usePurchaseInvoice';

interface WashBookPurchase {
  promotionId?: number;
  /** The wash type's external id. */
  washTypeId?: string;
  /** The site's price group. */
  priceId?: number | null;
  promotionQuantity?: number;
  recipients?: PrepaidPromotionRecipient[];
  useWalletBalance: boolean;
}

/** The body of `get-invoice`. */
interface PrepaidWashInvoiceRequest {
  promotionData: { washTypeId: string; promotionId: number; priceGroupId: number };
  recipients: PrepaidPromotionRecipient[];
  quantity: number;
  locationId: string;
  destination: InvoiceDestination;
  paymentType: EPaymentTypeId;
}

/** The invoice of a wash book, as soon as all of it is chosen. */
export function usePrepaidWashInvoice(purchase: WashBookPurchase) {
  const { promotionId, washTypeId, priceId, promotionQuantity, recipients, useWalletBalance } = purchase;
  const { post } = useApi(EEndpointType.User, 'prepaid-wash-promotions');
  const { external_id__c: locationId, location_code } = useClosestLocation().closestLocation ?? {};

  const request: PrepaidWashInvoiceRequest | undefined =
    promotionId && washTypeId && promotionQuantity && priceId && locationId && location_code && recipients?.length
      ? {
          promotionData: { washTypeId, promotionId, priceGroupId: priceId },
          recipients,
          quantity: promotionQuantity,
          locationId,
          destination: useWalletBalance ? 'stripe' : 'wallet',
          paymentType: EPaymentTypeId.Card,
        }
      : undefined;

  return usePurchaseInvoice({
    create: request && (() => post<Invoice>('get-invoice', request)),
    dependencies: [promotionId, washTypeId, promotionQuantity, priceId, recipients, locationId, useWalletBalance],
  });
}
