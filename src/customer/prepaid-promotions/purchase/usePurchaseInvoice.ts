import { useRef } from 'react';
import { type Invoice, isPaid } from '@/common';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';

interface PurchaseInvoiceSetup {
  /** Missing until all is chosen. */
  create: (() => Promise<Invoice>) | undefined;
  /** All that the invoice is made from. */
  dependencies: readonly unknown[];
}

/** The invoice of what is chosen at present, made anew with each other choice until it is paid. */
export function usePurchaseInvoice({ create, dependencies }: PurchaseInvoiceSetup) {
  const { getInvoiceById } = useInvoiceEndpoints();
  const { replaceInvoice } = useDiscardInvoice();
  const { claimEarlier } = useUnclaimedPurchases();
  const made = useRef<Invoice>(undefined);
  const latestTurn = useRef<Promise<unknown>>(undefined);

  const makeInvoice = async (isLatest: () => boolean) => {
    const held = made.current;
    // Nobody waits for the invoice of a choice that has been changed again. What was held is given up with the screen.
    if (!create || !isLatest()) return held;

    const outcome = held && (await invoicePayments.findOutcome(held, getInvoiceById));
    if (outcome && isPaid(outcome)) return outcome;
    // Should this fail, the next attempt has nothing to replace.
    made.current = undefined;
    replaceInvoice(outcome);
    await claimEarlier();
    made.current = await create();
    return made.current;
  };

  /** One after the other, so that each knows which invoice it replaces. */
  const load = () => {
    const before = latestTurn.current;
    const turn: Promise<Invoice | undefined> = Promise.resolve(before)
      .catch(() => {
        // Whoever asked for the invoice before knows that it failed.
      })
      .then(() => makeInvoice(() => latestTurn.current === turn));
    latestTurn.current = turn;
    return turn;
  };

  const { invoice, loading, error, payInvoice, refreshInvoice } = useInvoice(load, true, {
    dependencies,
    // Making another one replaces it.
    onOutdated: () => refreshInvoice(),
  });
  const isForPresentChoice = !!create && !loading && !error;

  return {
    invoice: isForPresentChoice || (invoice && isPaid(invoice)) ? invoice : null,
    loadingInvoice: !!create && loading,
    error,
    payInvoice,
    retry: refreshInvoice,
  };
}
