import { useState } from 'react';
import { PromotionSaleCheckout } from '@/attendant/prepaid-promotions/sale/PromotionSaleCheckout';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { getHomeScreen } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { EConfigurableText, getWashPromotionCostData } from '@/common';
import { useConfigurableText } from '@/core';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { useWashBookCheckoutAttendantApp } from './useWashBookCheckoutAttendantApp';
import { useWashBooksContextAttendantApp } from './WashBooksContextAttendantApp';

export function WashBooksCheckout() {
  const { selectedPromotion, selectedWash, selectedQuantity, allocations } = useWashBooksContextAttendantApp();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);
  const sale = useWashBookCheckoutAttendantApp({ onPurchaseSuccess: () => setIsReceiptOpen(true) });
  const navigation = useAttendantAppNavigation();
  const openInWizard = useOpenInWizard();
  const text = useConfigurableText();

  /** Whoever waits in the lane may want the first wash at once. */
  const leave = () => {
    if (!selectedTunnelSession) return navigation.navigate(EAttendantAppScreen.Home);
    openInWizard(getHomeScreen(selectedTunnelSession), {
      showSessionStatusPicker: false,
      preserveContext: true,
      promptRedeemWashBookAfterPurchase: true,
    });
  };

  return (
    <PromotionSaleCheckout
      sale={sale}
      promotion={selectedPromotion}
      parts={{
        title: 'Wash Book Cards',
        unit: ['wash', 'washes'],
        rows: allocations.map(({ cardNumber, quantity }) => ({
          key: cardNumber,
          name: `Card #${cardNumber}`,
          quantity,
        })),
      }}
      cost={selectedPromotion && getWashPromotionCostData(selectedQuantity, selectedWash?.value, selectedPromotion)}
      discountsLabel={`${text(EConfigurableText.PrepaidWashesName, 'Prepaid Wash')} Discount`}
      receiptType={EReceiptType.Wash}
      isReceiptOpen={isReceiptOpen}
      setIsReceiptOpen={setIsReceiptOpen}
      onDone={leave}
    />
  );
}
