import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { Invoice } from '@/common';
import { ApiContext } from '@/core';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import type { PaymentResult } from '@/features/checkout/paying/PaymentWay';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import type { Goods } from './UnclaimedPurchase';
import { useUnclaimedPurchases } from './UnclaimedPurchasesContext';

/**
 * Lets the buyer of the goods have them in the end, also when the screen or the app is closed between the payment and the
 * moment when they are handed over.
 */
export function useClaimedPayment(invoice: Invoice | null | undefined, goods: Goods | null | undefined) {
  const { userKey, accountIdHeader } = use(ApiContext);
  const purchases = useUnclaimedPurchases();
  const begunId = useRef<string>(undefined);
  const isPaying = useRef(false);

  const endClaim = async () => {
    const invoiceId = begunId.current;
    begunId.current = undefined;
    if (invoiceId) await purchases.end(invoiceId);
  };

  /** Every payment of the invoice goes through this. */
  const claimPayment = async (pay: () => Promise<PaymentResult>) => {
    // A second press while the first is being paid comes to nothing.
    if (!invoice || !goods || !userKey || isPaying.current) return pay();

    isPaying.current = true;
    begunId.current = invoice.id;
    await purchases.begin({ invoiceId: invoice.id, buyer: { userId: userKey, accountId: accountIdHeader }, goods });
    const [outcome] = await Promise.allSettled([pay()]);
    isPaying.current = false;

    if (outcome.status === 'fulfilled') {
      if (outcome.value.status !== EPaymentSheetStatus.Paid) await endClaim();
      return outcome.value;
    }
    if (!(outcome.reason instanceof PaymentUncertainError)) await endClaim();
    throw outcome.reason;
  };

  const leave = useEffectEvent(() => {
    if (begunId.current) purchases.leave(begunId.current);
  });
  useEffect(() => () => leave(), []);

  return {
    claimPayment,
    /** Once the buyer has the goods. */
    endClaim,
  };
}
