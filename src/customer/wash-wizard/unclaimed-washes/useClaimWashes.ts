import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { isPaid } from '@/common';
import { useLatestRequest, useModal, useOnChange } from '@/core';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { WashGoneError } from '@/features/unclaimed-purchases/WashGoneError';
import { type UnclaimedWash, useUnclaimedWashes } from './useUnclaimedWashes';

/**
 * Shows, at the beginning of a session and when the customer comes to another site, the code of a wash that they have paid
 * for before and never got. Tells when the session can go on; where there is a code, that takes its place. What can't be had
 * now is asked for again in the next session, and before another wash is sold.
 */
export function useClaimWashes(sessionId: string | undefined) {
  const { joinSession, wizardLocation } = useWashWizardSession();
  const navigation = useNavigation();
  const { claimEarlier } = useUnclaimedPurchases();
  const { owner, listWashes } = useUnclaimedWashes();
  const showPaidCode = useShowPaidCode();
  const claims = useLatestRequest();
  const buyers = useLatestRequest(owner);
  const [doneFor, setDoneFor] = useState<string>();

  useOnChange(async () => {
    if (!sessionId) return;
    const isLatest = claims.begin();
    const isSameSession = joinSession();
    const isSameBuyer = buyers.join();
    // Who has gone on to another screen isn't taken away from it.
    const isWaiting = () => isSameSession() && isSameBuyer() && navigation.isFocused();
    if (await showPaidCode(isWaiting)) return;
    if (isLatest()) setDoneFor(sessionId);

    // The server may hear of a payment a moment later, which holds up nobody.
    if (!(await listWashes()).length) return;
    await claimEarlier();
    if (isWaiting()) await showPaidCode(isWaiting);
  }, [sessionId, wizardLocation?.id]);

  return sessionId !== undefined && doneFor === sessionId;
}

/** Tells whether there is one. */
function useShowPaidCode() {
  const { getInvoiceById } = useInvoiceEndpoints();
  const inNameOf = useInNameOf();
  const { showError } = useModal();
  const { listWashes, isOfAccount, canBeHad, showCode } = useUnclaimedWashes();

  const showIfPaid = async (wash: UnclaimedWash, isWaiting: () => boolean) => {
    if (!isOfAccount(wash) || !(await canBeHad(wash))) return false;
    const invoice = await getInvoiceById(wash.invoiceId, inNameOf(wash.buyer));
    return isPaid(invoicePayments.latest(invoice)) && isWaiting() && showCode(wash, isWaiting);
  };

  return async (isWaiting: () => boolean) => {
    for (const wash of await listWashes()) {
      const isShown = await showIfPaid(wash, isWaiting).catch(error => {
        // The request has reported any other failure.
        if (error instanceof WashGoneError) showError(error.message, error.headline);
        return false;
      });
      if (isShown) return true;
    }
    return false;
  };
}
