import { useCounterPromotionSale } from '@/attendant/prepaid-promotions/sale/useCounterPromotionSale';
import { EEndpointType, EPaymentTypeId, type Invoice } from '@/common';
import { EPurchaseType, useApi } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { useWashBooksContextAttendantApp } from './WashBooksContextAttendantApp';

export function useWashBookCheckoutAttendantApp({ onPurchaseSuccess }: { onPurchaseSuccess: () => void }) {
  const { selectedPromotion, selectedWash, selectedQuantity, allocations, priceGroupId } =
    useWashBooksContextAttendantApp();
  const { post } = useApi(EEndpointType.Attendant, 'prepaid-wash-promotions');
  const locationId = useClosestLocation().closestLocation?.external_id__c;

  return useCounterPromotionSale({
    purchaseType: EPurchaseType.PrepaidWash,
    getPurchase: (invoiceId, options) => post('purchase', { invoiceId }, options),
    onPurchaseSuccess,
    createInvoice: async () => {
      const washTypeId = selectedWash?.value.external_id__c;
      if (
        !selectedPromotion ||
        !washTypeId ||
        !priceGroupId ||
        !selectedQuantity ||
        !locationId ||
        !allocations.length
      ) {
        throw new Error('The purchase is incomplete');
      }
      return post<Invoice>('get-invoice', {
        promotionData: { washTypeId, promotionId: selectedPromotion.id, priceGroupId },
        quantity: selectedQuantity,
        locationId,
        destination: 'stripe',
        paymentType: EPaymentTypeId.Card,
        recipients: allocations.map(({ cardNumber, quantity }) => ({ quantity, code: cardNumber })),
      });
    },
  });
}
