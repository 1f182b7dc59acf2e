import { useState } from 'react';
import { PromotionSaleCheckout } from '@/attendant/prepaid-promotions/sale/PromotionSaleCheckout';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { getPlanPromotionCostData } from '@/common';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { usePrepaidPlansContext } from './PrepaidPlansContext';
import { usePrepaidPlansCheckoutAttendantApp } from './usePrepaidPlansCheckoutAttendantApp';

export function PrepaidPlansCheckout() {
  const { selectedPromotion, selectedPlan, selectedQuantity, recipients, priceGroupId } = usePrepaidPlansContext();
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);
  const sale = usePrepaidPlansCheckoutAttendantApp({ onPurchaseSuccess: () => setIsReceiptOpen(true) });
  const navigation = useAttendantAppNavigation();

  return (
    <PromotionSaleCheckout
      sale={sale}
      promotion={selectedPromotion}
      parts={{
        title: 'Recipients',
        unit: ['plan', 'plans'],
        rows: recipients.map(({ firstName, lastName, email, quantity }, index) => ({
          // One person may get several parts.
          key: `${email} ${index}`,
          name: [firstName, lastName].join(' '),
          details: email,
          quantity,
        })),
      }}
      cost={
        selectedPromotion && getPlanPromotionCostData(selectedQuantity, selectedPlan, selectedPromotion, priceGroupId)
      }
      receiptType={EReceiptType.PrepaidPlan}
      isReceiptOpen={isReceiptOpen}
      setIsReceiptOpen={setIsReceiptOpen}
      onDone={() => navigation.navigate(EAttendantAppScreen.Home)}
    />
  );
}
