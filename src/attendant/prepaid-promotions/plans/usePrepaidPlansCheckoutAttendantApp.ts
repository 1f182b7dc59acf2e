import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useCounterPromotionSale } from '@/attendant/prepaid-promotions/sale/useCounterPromotionSale';
import { EPaymentTypeId } from '@/common';
import { EPurchaseType } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { PurchaseObstacleError } from '@/features/prepaid-promotions/purchase/PurchaseObstacleError';
import { usePrepaidPlanPurchaseApi } from '@/features/prepaid-promotions/purchase/usePrepaidPlanPurchaseApi';
import { usePrepaidPlansContext } from './PrepaidPlansContext';

export function usePrepaidPlansCheckoutAttendantApp({ onPurchaseSuccess }: { onPurchaseSuccess: () => void }) {
  const { selectedPromotion, selectedPlan, selectedQuantity, recipients, priceGroupId } = usePrepaidPlansContext();
  const { createPurchase, getPurchase } = usePrepaidPlanPurchaseApi();
  const { isGuest, impersonatedUserZudContext } = useUserContextAttendantApp();
  const { closestLocation } = useClosestLocation();

  const getPurchaserZipCode = () => {
    const customer = isGuest ? undefined : impersonatedUserZudContext?.mobileUser;
    return customer?.billing_zip_code ?? customer?.zip_code__c ?? closestLocation?.zip_code__c;
  };

  return useCounterPromotionSale({
    purchaseType: EPurchaseType.PrepaidPlan,
    getPurchase,
    onPurchaseSuccess,
    createInvoice: async () => {
      const locationId = closestLocation?.external_id__c;
      if (
        !selectedPromotion ||
        !selectedPlan ||
        !selectedQuantity ||
        !recipients.length ||
        !priceGroupId ||
        !locationId
      ) {
        throw new Error('The purchase is incomplete');
      }
      const purchaserZipCode = getPurchaserZipCode();
      if (!purchaserZipCode) throw new PurchaseObstacleError('Purchaser zip code cannot be empty');
      return createPurchase({
        promotionId: selectedPromotion.id,
        productId: selectedPlan.id,
        quantity: selectedQuantity,
        recipients,
        locationId,
        purchaserZipCode,
        destination: 'stripe',
        paymentType: EPaymentTypeId.Card,
      });
    },
  });
}
