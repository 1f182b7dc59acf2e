import { useRef, useState } from 'react';
import { EInvoiceStatus, type Invoice, type StripePromotionCode } from '@/common';
import { ErrorUtility, useLatestRequest, useModal, useOnChange } from '@/core';
import { InvoiceBusyError } from '@/features/checkout/invoices/InvoiceBusyError';
import type { RetailWashInvoice } from '@/features/checkout/invoices/RetailWashInvoiceContext';

type LinkedPromoCode = Pick<RetailWashInvoice, 'validatePromoCode' | 'addOrRemovePromoCode'> & {
  /** The code that came with a link or a deal. */
  code: string | null | undefined;
  invoice: Invoice | null;
  /** While the invoice loads or changes. */
  isChanging: boolean;
};

/**
 * Puts the code of a link on the invoice by itself, and tells as long as the price isn't sure for it. The customer hasn't
 * typed the code, so nothing is said of one that is refused.
 */
export function useLinkedPromoCode({ code, invoice, isChanging, ...changes }: LinkedPromoCode) {
  const { showError } = useModal();
  const question = code && invoice?.status === EInvoiceStatus.Draft ? [invoice.id, code].join() : undefined;
  const requests = useLatestRequest(question);
  const isAsked = useRef<() => boolean>(undefined);
  const [settled, setSettled] = useState<string>();

  useOnChange(async () => {
    if (!code || !question || isChanging || isAsked.current?.() || settled === question) return;
    const isWanted = requests.begin();
    isAsked.current = isWanted;
    const outcome = await applyCode(code, isWanted, changes);
    if (!isWanted()) return;
    if (outcome === 'busy') return requests.outdate();

    setSettled(question);
    if (outcome === 'failed') {
      showError(`We could not apply your promo code ${code}. Please apply it again before you pay.`);
    }
  }, [question, isChanging]);

  return question !== undefined && settled !== question;
}

/** Another one may be typed for a wash that it isn't good for: it then waits for the next. */
export const isLinkedCode = (
  promoCode: StripePromotionCode | null | undefined,
  linkedCode: string | null | undefined,
) => promoCode?.code.toUpperCase() === linkedCode?.toUpperCase();

type Changes = Pick<LinkedPromoCode, 'validatePromoCode' | 'addOrRemovePromoCode'>;

/** `busy` while another change of the invoice is on its way: the code is tried again when that has ended. */
async function applyCode(
  code: string,
  isWanted: () => boolean,
  changes: Changes,
  attempts = 2,
): Promise<'judged' | 'busy' | 'failed'> {
  try {
    const result = await changes.validatePromoCode(code);
    if (isWanted() && result?.promoCode && !result.rejectionMessage) {
      await changes.addOrRemovePromoCode(result.promoCode);
    }
    return 'judged';
  } catch (error) {
    if (error instanceof InvoiceBusyError) return 'busy';
    ErrorUtility.captureError(error);
    // The connection may be back in a moment.
    return attempts > 1 && isWanted() ? applyCode(code, isWanted, changes, attempts - 1) : 'failed';
  }
}
