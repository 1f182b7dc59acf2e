import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { Invoice } from '@/common';
import { useToRef } from '@/core';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { useDiscardInvoice } from './useDiscardInvoice';

type CleanUp = ReturnType<typeof useDiscardInvoice>['cleanUpInvoice'];

/**
 * Gives up the invoice that was named last when the screen goes, unless it is paid. One that is named later goes at once.
 * Credits return to the wallet. `cleanUpAsThen` speaks for the customer for whom the invoice was made, whomever staff serve
 * by now.
 */
export function useVoidInvoiceOnUnmount(initialInvoice?: Invoice | null) {
  const { refreshWalletBalance } = useWalletContext();
  const cleanUpInvoice = useDiscardInvoice().cleanUpInvoice;
  const cleanUpNow = useToRef(cleanUpInvoice);
  const toVoid = useRef({ invoice: initialInvoice, cleanUp: cleanUpInvoice });
  const hasLeft = useRef(false);

  const leave = useEffectEvent(async () => {
    const { invoice, cleanUp } = toVoid.current;
    await cleanUp(invoice);
    refreshWalletBalance();
  });
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      leave();
    };
  }, []);

  // Callers name it from effects.
  return useCallback(
    (invoice?: Invoice | null, cleanUpAsThen?: CleanUp) => {
      const cleanUp = cleanUpAsThen ?? cleanUpNow.current;
      if (hasLeft.current) cleanUp(invoice);
      else if (invoice && invoice.id === toVoid.current.invoice?.id) toVoid.current.invoice = invoice;
      else toVoid.current = { invoice, cleanUp };
    },
    [cleanUpNow],
  );
}
