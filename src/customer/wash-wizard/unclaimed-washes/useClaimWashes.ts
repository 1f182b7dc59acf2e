import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { EInvoiceStatus, EResponseType, isPaid } from '@/common';
import { useLatestRequest, useOnChange } from '@/core';
import { useValidateAndRedeemResponseWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutWashWizard';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { isOpenAt } from '@/features/site-hours/isOpenAt';
import { useSiteHoursApi } from '@/features/site-hours/useSiteHoursApi';
import { useCheckoutApi } from '@/features/wash-checkout/useCheckoutApi';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { type UnclaimedWash, unclaimedWashes } from './unclaimedWashes';
import { useWashOwner } from './useWashOwner';

/**
 * Gets, at the beginning of a session and when the customer comes to another site, what they have paid for before and
 * never got: the connection was lost, or the app was closed. Tells when the session can go on; where there is a code, that
 * takes its place. What can't be had now is asked for again in the next session.
 */
export function useClaimWashes(sessionId: string | undefined) {
  const owner = useWashOwner();
  const { joinSession, wizardLocation } = useWashWizardSession();
  const { loading: isActivityUnknown, fetchUserActivity } = useUserActivity();
  const navigation = useNavigation();
  const claim = useClaimWash();
  const claims = useLatestRequest();
  const [doneFor, setDoneFor] = useState<string>();

  useOnChange(async () => {
    if (!sessionId) return;
    // An unused code that couldn't be asked for yet. The request reports a failure.
    if (isActivityUnknown) fetchUserActivity().catch(() => {});

    const isLatest = claims.begin();
    const isSameSession = joinSession();
    // Who has gone on to another screen isn't taken away from it.
    const isWaiting = () => isSameSession() && navigation.isFocused();
    const washes = await unclaimedWashes.list();
    for (const wash of washes.filter(({ owner: buyer }) => buyer === owner)) {
      // The request has reported its failure.
      const hasCode = await claim(wash, isWaiting).catch(() => false);
      if (hasCode) return;
    }
    if (isLatest()) setDoneFor(sessionId);
  }, [sessionId, wizardLocation?.id]);

  return sessionId !== undefined && doneFor === sessionId;
}

/** Tells whether it has led to a code. */
function useClaimWash() {
  const { currentLocation } = useLocationContext();
  const { getInvoiceById } = useInvoiceEndpoints();
  const { getSiteHours } = useSiteHoursApi();
  const { validateAndRedeem, validateRemoteWashPayment } = useCheckoutApi();
  const { getWashWalletBalance } = useWashWalletContext();
  const handleResponse = useValidateAndRedeemResponseWashWizard();

  const isOpen = async (site: Site) => {
    const hours = site.prevent_wash_redemption_when_closed && (await getSiteHours(site.external_id__c));
    return !hours || isOpenAt(new Date(), hours);
  };

  return async ({ invoiceId, request }: UnclaimedWash, isWaiting: () => boolean) => {
    // Elsewhere its code is of no use.
    const site = currentLocation?.external_id__c === request.locationExtId ? currentLocation : undefined;
    if (!site && !request.isRemoteWash) return false;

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

    // Nor is one that comes when the site has closed.
    if (!site || !(await isOpen(site)) || !isWaiting()) return false;
    const answer = await validateAndRedeem(request);
    if (answer.type !== EResponseType.Code || !isWaiting()) return false;
    await handleResponse(answer, invoice, () => {});
    return true;
  };
}
