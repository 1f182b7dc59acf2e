import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { Invoice } from '@/common';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { useDiscardInvoice } from './useDiscardInvoice';

/** Gives up the invoice that was named last when the screen goes, unless it is paid. Credits return to the wallet. */
export function useVoidInvoiceOnUnmount(initialInvoice?: Invoice | null) {
  const { cleanUpInvoice } = useDiscardInvoice();
  const { refreshWalletBalance } = useWalletContext();
  const invoiceToVoid = useRef(initialInvoice);

  const leave = useEffectEvent(() => {
    cleanUpInvoice(invoiceToVoid.current);
    refreshWalletBalance();
  });
  useEffect(() => () => leave(), []);

  // Callers name it from effects.
  return useCallback((invoice?: Invoice | null) => {
    invoiceToVoid.current = invoice;
  }, []);
}
