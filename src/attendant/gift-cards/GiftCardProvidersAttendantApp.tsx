import type { PropsWithChildren } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EConfigurableText, EGiftCardPurchaseType } from '@/common';
import { GiftCardBalanceCheckContextProvider } from '@/features/gift-cards/balance/GiftCardBalanceCheckContext';
import { useGiftCardBalanceCheckState } from '@/features/gift-cards/balance/useGiftCardBalanceCheckState';
import { GiftCardPurchaseContextProvider } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { useGiftCardPurchaseContextValues } from '@/features/gift-cards/purchase/useGiftCardPurchaseContextValues';
import { useAttendantGiftCardNavHelper } from './useAttendantGiftCardNavHelper';

/** What the customer at the counter has chosen so far. */
export function GiftCardPurchaseContextAttendantApp({ children }: PropsWithChildren) {
  const { sale } = useServed().served;
  const { goToShowBalanceScreen: _, ...steps } = useAttendantGiftCardNavHelper();
  const value = useGiftCardPurchaseContextValues({ ...steps, getGiftCardPurchaseSuccessModalText, sale });
  return <GiftCardPurchaseContextProvider value={value}>{children}</GiftCardPurchaseContextProvider>;
}

export function GiftCardBalanceCheckContextAttendantApp({ children }: PropsWithChildren) {
  const state = useGiftCardBalanceCheckState(useServed().served.sale);
  const { goToShowBalanceScreen } = useAttendantGiftCardNavHelper();
  return (
    <GiftCardBalanceCheckContextProvider value={{ ...state, goToShowBalanceScreen }}>
      {children}
    </GiftCardBalanceCheckContextProvider>
  );
}

function getGiftCardPurchaseSuccessModalText(purchaseType: EGiftCardPurchaseType | undefined) {
  switch (purchaseType) {
    case EGiftCardPurchaseType.Reload:
      return {
        headerKey: EConfigurableText.AmGiftCardReloadSuccessModalHeader,
        bodyKey: EConfigurableText.AmGiftCardReloadSuccessModalBody,
      };
    case EGiftCardPurchaseType.Physical:
      return {
        headerKey: EConfigurableText.AmGiftCardPhysicalSendSuccessModalHeader,
        bodyKey: EConfigurableText.AmGiftCardPhysicalSendSuccessModalBody,
      };
    default:
      return {
        headerKey: EConfigurableText.AmGiftCardDigitalSendSuccessModalHeader,
        bodyKey: EConfigurableText.AmGiftCardDigitalSendSuccessModalBody,
      };
  }
}
