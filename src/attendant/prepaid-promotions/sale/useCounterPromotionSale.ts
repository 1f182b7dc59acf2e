import type { Invoice } from '@/common';
import { useInvoiceGiftCards } from '@/features/checkout/adjustments/useInvoiceGiftCards';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { usePrepaidPromotionCheckoutAttendantApp } from './usePrepaidPromotionCheckoutAttendantApp';

type Checkout = Parameters<typeof usePrepaidPromotionCheckoutAttendantApp>[0];

interface CounterPromotionSale extends Pick<Checkout, 'purchaseType' | 'getPurchase' | 'onPurchaseSuccess'> {
  createInvoice: () => Promise<Invoice>;
}

/** The invoice of what was chosen, and the ways to pay it. The wallet stays out of it. */
export function useCounterPromotionSale({ createInvoice, ...purchase }: CounterPromotionSale) {
  const { claimEarlier } = useUnclaimedPurchases();
  const holder = useInvoice(async () => {
    // Staff hear of what was paid before the tablet went off, before they ask for the money again.
    await claimEarlier();
    return createInvoice();
  }, false);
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
