import { use, useState } from 'react';
import { EInvoiceStatus, EResponseType, isPaid } from '@/common';
import { ApiContext, useOnChange } from '@/core';
import { useValidateAndRedeemResponseWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutWashWizard';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useCheckoutApi } from '@/features/wash-checkout/useCheckoutApi';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { type UnclaimedWash, unclaimedWashes } from './unclaimedWashes';

/**
 * Gets, at the beginning of a session, what the customer has paid for before and never got: the connection was lost, or
 * the app was closed. Tells when that is done. What can't be had now is asked for again in the next session.
 */
export function useClaimWashes(sessionId: string | undefined) {
  const { userKey } = use(ApiContext);
  const { joinSession } = useWashWizardSession();
  const { loading: isActivityUnknown, fetchUserActivity } = useUserActivity();
  const claim = useClaimWash();
  const [doneFor, setDoneFor] = useState<string>();

  useOnChange(async () => {
    if (!sessionId) return;
    // An unused code that couldn't be asked for yet. The request reports a failure.
    if (isActivityUnknown) fetchUserActivity().catch(() => {});
    const isCurrent = joinSession();
    for (const wash of await unclaimedWashes.list(userKey)) {
      // The request has reported its failure.
      const hasCode = await claim(wash, isCurrent).catch(() => false);
      if (hasCode) break;
    }
    setDoneFor(sessionId);
  }, [sessionId]);

  return sessionId !== undefined && doneFor === sessionId;
}

/** Tells whether it has led to a code. */
function useClaimWash() {
  const { currentLocation } = useLocationContext();
  const { getInvoiceById } = useInvoiceEndpoints();
  const { validateAndRedeem, validateRemoteWashPayment } = useCheckoutApi();
  const { getWashWalletBalance } = useWashWalletContext();
  const handleResponse = useValidateAndRedeemResponseWashWizard();

  return async ({ invoiceId, request }: UnclaimedWash, isCurrent: () => boolean) => {
    const invoice = invoicePayments.latest(await getInvoiceById(invoiceId));
    if (!isPaid(invoice)) {
      // The server may still hear of the payment for an open one.
      if (invoice.status !== EInvoiceStatus.Open) await unclaimedWashes.forget(invoiceId);
      return false;
    }
    if (request.isRemoteWash) {
      await validateRemoteWashPayment(request);
      await unclaimedWashes.forget(invoiceId);
      await getWashWalletBalance();
      return false;
    }
    // Elsewhere its code is of no use.
    if (request.locationExtId !== currentLocation?.external_id__c) return false;

    const answer = await validateAndRedeem(request);
    if (answer.type !== EResponseType.Code || !isCurrent()) return false;
    await handleResponse(answer, invoice, () => {});
    return true;
  };
}
