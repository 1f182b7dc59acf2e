import { useRef } from 'react';
import { ErrorUtility, useLatestRequest, useOnChange } from '@/core';
import { InvoiceBusyError } from '@/features/checkout/invoices/InvoiceBusyError';
import type { RetailWashInvoice } from '@/features/checkout/invoices/RetailWashInvoiceContext';

type LinkedPromoCode = Pick<RetailWashInvoice, 'validatePromoCode' | 'addOrRemovePromoCode'> & {
  /** The code that came with a link. */
  code: string | null | undefined;
  /** Whether the invoice is there and can be changed at the moment. */
  isReady: boolean;
};

/** Applies the code of a link by itself. The customer hasn't typed it, so nothing is said of one that is refused. */
export function useLinkedPromoCode({ code, isReady, ...invoice }: LinkedPromoCode) {
  const requests = useLatestRequest(code);
  const tried = useRef<string>(undefined);

  useOnChange(async () => {
    if (!code || !isReady || tried.current === code) return;
    tried.current = code;
    const hadItsChance = await applyCode(code, requests.begin(), invoice);
    if (!hadItsChance) tried.current = undefined;
  }, [code, isReady]);
}

/** Another change of the invoice may be on its way: then the code is tried again when that has ended. */
async function applyCode(
  code: string,
  isWanted: () => boolean,
  { validatePromoCode, addOrRemovePromoCode }: Pick<LinkedPromoCode, 'validatePromoCode' | 'addOrRemovePromoCode'>,
) {
  try {
    const result = await validatePromoCode(code);
    if (isWanted() && result?.promoCode && !result.rejectionMessage) await addOrRemovePromoCode(result.promoCode);
  } catch (error) {
    if (error instanceof InvoiceBusyError) return false;
    ErrorUtility.captureError(error);
  }
  return true;
}
