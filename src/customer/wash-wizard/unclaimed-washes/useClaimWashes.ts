import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { EInvoiceStatus, EResponseType, isPaid } from '@/common';
import { useLatestRequest, useOnChange, wait } from '@/core';
import { useValidateAndRedeemResponseWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutWashWizard';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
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
  const giveUp = useGiveUpWash();
  const claims = useLatestRequest();
  const buyers = useLatestRequest(owner);
  const [doneFor, setDoneFor] = useState<string>();

  useOnChange(async () => {
    if (!sessionId) return;
    // An unused code that couldn't be asked for yet. The request reports a failure.
    if (isActivityUnknown) fetchUserActivity().catch(() => {});

    const isLatest = claims.begin();
    const isSameSession = joinSession();
    const isSameBuyer = buyers.join();
    // Who has gone on to another screen isn't taken away from it.
    const isWaiting = () => isSameSession() && navigation.isFocused();
    // The request has reported its failure.
    const tryToClaim = (wash: UnclaimedWash) => claim(wash, isWaiting).catch(() => 'nothing');
    const unsettled: UnclaimedWash[] = [];
    const washes = await unclaimedWashes.list();
    for (const wash of washes.filter(({ owner: buyer }) => buyer === owner)) {
      const outcome = await tryToClaim(wash);
      if (outcome === 'code') return;
      if (outcome === 'unsettled') unsettled.push(wash);
    }
    if (isLatest()) setDoneFor(sessionId);

    // The server may hear of a payment a moment later, which holds up nobody.
    for (const wash of unsettled) {
      await wait(TIME_TO_HEAR_MS);
      if (!isSameBuyer()) return;
      if ((await tryToClaim(wash)) === 'unsettled') await giveUp(wash);
    }
  }, [sessionId, wizardLocation?.id]);

  return sessionId !== undefined && doneFor === sessionId;
}

const TIME_TO_HEAR_MS = 4000;

/** For a payment that was broken off: nobody is to pay it any more beside a new one. */
function useGiveUpWash() {
  const { getInvoiceById } = useInvoiceEndpoints();
  const { cleanUpInvoice } = useDiscardInvoice();
  return async ({ invoiceId }: UnclaimedWash) => {
    await cleanUpInvoice(await getInvoiceById(invoiceId));
    await unclaimedWashes.forget(invoiceId);
  };
}

/** What has become of the wash: its `code` is shown, or there was `nothing` to be had, or its payment is `unsettled`. */
type Claim = 'code' | 'nothing' | 'unsettled';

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

  return async ({ invoiceId, request }: UnclaimedWash, isWaiting: () => boolean): Promise<Claim> => {
    const invoice = invoicePayments.latest(await getInvoiceById(invoiceId));
    if (!isPaid(invoice)) {
      if (invoice.status === EInvoiceStatus.Open) return 'unsettled';
      await unclaimedWashes.forget(invoiceId);
      return 'nothing';
    }
    if (request.isRemoteWash) {
      await validateRemoteWashPayment(request);
      await unclaimedWashes.forget(invoiceId);
      await getWashWalletBalance();
      return 'nothing';
    }

    // Elsewhere its code is of no use, nor is one that comes when the site has closed.
    const site = currentLocation?.external_id__c === request.locationExtId ? currentLocation : undefined;
    if (!site || !(await isOpen(site)) || !isWaiting()) return 'nothing';
    const answer = await validateAndRedeem(request);
    if (answer.type !== EResponseType.Code || !isWaiting()) return 'nothing';
    await handleResponse(answer, invoice, () => {});
    return 'code';
  };
}
