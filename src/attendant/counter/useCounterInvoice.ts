import type { Invoice } from '@/common';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';

/** The invoice of what is sold over the counter. The wallet stays out of it. */
export function useCounterInvoice(createInvoice: () => Promise<Invoice | undefined>) {
  const { claimEarlier } = useUnclaimedPurchases();
  return useInvoice(async () => {
    // Staff hear of what was paid before the tablet went off, before they ask for the money again.
    await claimEarlier();
    return createInvoice();
  }, false);
}
