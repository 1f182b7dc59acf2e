import { EPaymentTypeId } from '@/common';
import { useUserContext } from '@/customer/user/UserContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import { PurchaseObstacleError } from '@/features/prepaid-promotions/purchase/PurchaseObstacleError';
import { usePrepaidPlanPurchaseApi } from '@/features/prepaid-promotions/purchase/usePrepaidPlanPurchaseApi';
import { usePurchaseInvoice } from './usePurchaseInvoice';

interface PrepaidPlanPurchase {
  promotionId?: number;
  /** The plan. */
  productId?: number;
  promotionQuantity?: number;
  recipients?: PrepaidPromotionRecipient[];
  useWalletBalance: boolean;
}

/** The invoice of prepaid plans, as soon as all is chosen. */
export function usePrepaidPlanInvoice(purchase: PrepaidPlanPurchase) {
  const { promotionId, productId, promotionQuantity: quantity, recipients, useWalletBalance } = purchase;
  const { createPurchase } = usePrepaidPlanPurchaseApi();
  const { currentMobileUser } = useUserContext();
  const locationId = useClosestLocation().closest_location_external_id;
  const purchaserZipCode = currentMobileUser.billing_zip_code || currentMobileUser.zip_code__c;

  const create = async () => {
    if (!promotionId || !productId || !quantity || !recipients) throw new Error('The purchase is incomplete');
    if (!purchaserZipCode) throw new PurchaseObstacleError('Purchaser zip code cannot be empty');
    if (!locationId) throw new PurchaseObstacleError('Location ID cannot be empty');
    return createPurchase({
      promotionId,
      productId,
      quantity,
      recipients,
      locationId,
      purchaserZipCode,
      destination: useWalletBalance ? 'stripe' : 'wallet',
      paymentType: EPaymentTypeId.Card,
    });
  };
  const isComplete = promotionId && productId && quantity && recipients?.length;

  const { payInvoice, ...held } = usePurchaseInvoice({
    create: isComplete ? create : undefined,
    dependencies: [promotionId, quantity, productId, recipients, locationId, useWalletBalance, purchaserZipCode],
  });
  return {
    ...held,
    payInvoice: (params?: Parameters<typeof payInvoice>[0]) =>
      payInvoice({ ...params, disableSavePaymentMethod: true }),
  };
}
