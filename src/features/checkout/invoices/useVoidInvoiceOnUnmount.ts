import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { Invoice } from '@/common';
import { useToRef } from '@/core';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { useDiscardInvoice } from './useDiscardInvoice';

/**
 * Gives up the invoice that was named last when the screen goes, unless it is paid. One that is named later goes at once.
 * Credits return to the wallet.
 */
export function useVoidInvoiceOnUnmount(initialInvoice?: Invoice | null) {
  const { refreshWalletBalance } = useWalletContext();
  const cleanUpInvoice = useToRef(useDiscardInvoice().cleanUpInvoice);
  const invoiceToVoid = useRef(initialInvoice);
  const hasLeft = useRef(false);

  const leave = useEffectEvent(() => {
    cleanUpInvoice.current(invoiceToVoid.current);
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
    (invoice?: Invoice | null) => {
      if (hasLeft.current) cleanUpInvoice.current(invoice);
      else invoiceToVoid.current = invoice;
    },
    [cleanUpInvoice],
  );
}
