import type { PropsWithChildren } from 'react';
import { EConfigurableText } from '@/common';
import { GiftCardPurchaseContextProvider, type GiftCardSaleHost } from './purchase/GiftCardPurchaseContext';
import { useGiftCardPurchaseContextValues } from './purchase/useGiftCardPurchaseContextValues';
import type { GiftCardPurchaseSelections } from './purchase/useGiftCardPurchaseSelections';

type GiftCardSaleForTestsProps = PropsWithChildren<
  Partial<GiftCardSaleHost> & { initialSelections: GiftCardPurchaseSelections }
>;

/** The sale of a gift card around one of its steps, which leads nowhere by itself. */
export function GiftCardSaleForTests({ children, ...sale }: GiftCardSaleForTestsProps) {
  const value = useGiftCardPurchaseContextValues({ ...NOWHERE, ...sale });
  return <GiftCardPurchaseContextProvider value={value}>{children}</GiftCardPurchaseContextProvider>;
}

const NOWHERE: GiftCardSaleHost = {
  getGiftCardPurchaseSuccessModalText: () => ({
    headerKey: EConfigurableText.EndUserGiftCardSendSuccessModalHeader,
    bodyKey: EConfigurableText.EndUserGiftCardSendSuccessModalBody,
  }),
  goToSelectPromotionScreen() {},
  goToRecipientInfoScreen() {},
  goToPaymentScreen() {},
  onPurchaseComplete() {},
};
