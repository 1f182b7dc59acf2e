import { useCounterInvoice } from '@/attendant/counter/useCounterInvoice';
import type { Invoice } from '@/common';
import { useInvoiceGiftCards } from '@/features/checkout/adjustments/useInvoiceGiftCards';
import { usePrepaidPromotionCheckoutAttendantApp } from './usePrepaidPromotionCheckoutAttendantApp';

type Checkout = Parameters<typeof usePrepaidPromotionCheckoutAttendantApp>[0];

interface CounterPromotionSale extends Pick<Checkout, 'purchaseType' | 'getPurchase' | 'onPurchaseSuccess'> {
  createInvoice: () => Promise<Invoice>;
}

/** The invoice of what was chosen, and the ways to pay it. */
export function useCounterPromotionSale({ createInvoice, ...purchase }: CounterPromotionSale) {
  const holder = useCounterInvoice(createInvoice);
  return {
    ...holder,
    ...useInvoiceGiftCards(holder),
    ...usePrepaidPromotionCheckoutAttendantApp({
      ...holder,
      ...purchase,
      loadingInvoice: holder.loading,
      disableSavePaymentMethod: true,
    }),
  };
}
