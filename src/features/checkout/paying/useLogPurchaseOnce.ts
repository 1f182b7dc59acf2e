import { useRef } from 'react';
import type { Invoice } from '@/common';
import { type EPurchaseType, useFirebase } from '@/core';

/** Counts a paid invoice, however often it takes to get what was bought. */
export function useLogPurchaseOnce(purchaseType: EPurchaseType) {
  const { logPurchase } = useFirebase();
  const loggedId = useRef<string>(undefined);

  return ({ id, amount_due }: Invoice) => {
    if (loggedId.current === id) return;
    loggedId.current = id;
    logPurchase({ value: amount_due / 100, transactionId: id, purchaseType });
  };
}
