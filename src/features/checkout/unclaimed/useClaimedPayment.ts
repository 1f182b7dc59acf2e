import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Invoice, isPaid } from '@/common';
import { ApiContext, type ApiOptions, askAgainIfLost, useOnChange, waitForever } from '@/core';
import { getUnfinishedMessage } from '@/features/checkout/paying/getUnfinishedMessage';
import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import type { PaymentResult } from '@/features/checkout/paying/PaymentWay';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { PurchaseRefusedError } from './PurchaseRefusedError';
import { passUpOtherWashes } from './passUpOtherWashes';
import { raisePurchaseRefusal } from './raisePurchaseRefusal';
import { type Goods, unclaimedPurchases } from './UnclaimedPurchase';
import { useUnclaimedPurchases } from './UnclaimedPurchasesContext';

/**
 * Lets the buyer of the goods have them in the end, also when the screen or the app is closed between the payment and the
 * moment when they are handed over.
 */
export function useClaimedPayment(invoice: Invoice | null | undefined, goods: Goods | null | undefined) {
  const { userKey, accountIdHeader } = use(ApiContext);
  const purchases = useUnclaimedPurchases();
  const begunId = useRef<string>(undefined);
  const isRunning = useRef(false);
  const hasLeft = useRef(false);
  const unpaidId = useRef<string>(undefined);
  const [isPaying, setIsPaying] = useState(false);

  const endClaim = async () => {
    const invoiceId = begunId.current;
    begunId.current = undefined;
    if (invoiceId) await purchases.end(invoiceId);
  };

  const beginClaim = async (userId: string, { id }: Invoice, bought: Goods) => {
    begunId.current = id;
    const purchase = { invoiceId: id, buyer: { userId, accountId: accountIdHeader }, goods: bought };
    await purchases.begin(purchase);
    return purchase;
  };

  /** Every payment of the invoice goes through this. */
  const claimPayment = async (pay: () => Promise<PaymentResult>) => {
    // A second press while the first is being paid comes to nothing.
    if (!invoice || !goods || !userKey || isRunning.current) return pay();

    isRunning.current = true;
    setIsPaying(true);
    const purchase = await beginClaim(userKey, invoice, goods);
    const [outcome] = await Promise.allSettled([pay()]);
    isRunning.current = false;
    setIsPaying(false);

    if (outcome.status === 'fulfilled') {
      const hasPaid = outcome.value.status === EPaymentSheetStatus.Paid;
      if (hasPaid) unpaidId.current = undefined;
      if (hasPaid && goods.kind === 'ownWash') await passUpOtherWashes(purchase);
      if (!hasPaid) await endClaim();
      // The buyer gets the goods without the screen. Its receipt would be offered to whoever is served by now. But a wash of
      // one's own is shown wherever one is.
      else if (hasLeft.current && goods.kind !== 'ownWash') return waitForever();
      return outcome.value;
    }
    if (!(outcome.reason instanceof PaymentUncertainError)) await endClaim();
    throw outcome.reason;
  };

  /** Gets what is paid. A failure tells the buyer how it goes on. */
  const getGoods = async <Purchase>(get: (options: ApiOptions) => Promise<Purchase>, name: string) => {
    const [outcome] = await Promise.allSettled([askAgainIfLost(() => get({ handleError: raisePurchaseRefusal }))]);
    if (outcome.status === 'fulfilled') {
      await endClaim();
      return outcome.value;
    }
    const cause: unknown = outcome.reason;
    if (!(cause instanceof PurchaseRefusedError)) throw new PaymentNotice(getUnfinishedMessage(name), { cause });
    // The buyer reads of the refusal now, and not at each start.
    if (invoice) await unclaimedPurchases.note(invoice.id, { told: 'refused' });
    throw cause;
  };

  const isDone = isPaid(invoice);
  useOnChange(() => {
    // An earlier payment has gone through after all. Its buyer may leave without a press.
    const isNews = isDone && !isRunning.current && unpaidId.current === invoice?.id;
    if (isNews && invoice && goods && userKey) beginClaim(userKey, invoice, goods);
    unpaidId.current = isDone ? undefined : invoice?.id;
  }, [invoice?.id, isDone]);

  const leave = useEffectEvent(() => {
    if (begunId.current) purchases.leave(begunId.current);
  });
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      leave();
    };
  }, []);

  return {
    claimPayment,
    /** Also when the sheet of a card reader was closed while it charges a card. Nobody must pay in another way then. */
    isPaying,
    getGoods,
    /** Once the buyer has the goods. */
    endClaim,
  };
}
