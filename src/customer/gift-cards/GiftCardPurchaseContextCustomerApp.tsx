import type { PropsWithChildren } from 'react';
import { EConfigurableText, EGiftCardPurchaseType } from '@/common';
import { GiftCardPurchaseContextProvider } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { useGiftCardPurchaseContextValues } from '@/features/gift-cards/purchase/useGiftCardPurchaseContextValues';
import { useCustomerAppGiftCardNavHelper } from './useCustomerAppGiftCardNavHelper';

/** Customers buy digital cards. */
export function GiftCardPurchaseContextCustomerApp({ children }: PropsWithChildren) {
  const value = useGiftCardPurchaseContextValues({
    getGiftCardPurchaseSuccessModalText: () => SUCCESS_TEXT,
    initialSelections: { purchaseType: EGiftCardPurchaseType.Digital },
    ...useCustomerAppGiftCardNavHelper(),
  });
  return <GiftCardPurchaseContextProvider value={value}>{children}</GiftCardPurchaseContextProvider>;
}

const SUCCESS_TEXT = {
  headerKey: EConfigurableText.EndUserGiftCardSendSuccessModalHeader,
  bodyKey: EConfigurableText.EndUserGiftCardSendSuccessModalBody,
};
