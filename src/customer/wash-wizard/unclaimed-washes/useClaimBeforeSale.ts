import { isPaid } from '@/common';
import { useErrorHandler, useModal } from '@/core';
import { toShownCode } from '@/customer/wash-wizard/codes/unusedCode';
import { useRetailWashCheckoutNavWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutNavWashWizard';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { WashGoneError } from '@/features/unclaimed-purchases/WashGoneError';
import { showAfterwards } from '@/features/wash-checkout/showAfterwards';
import { type UnclaimedWash, useUnclaimedWashes } from './useUnclaimedWashes';

interface WashSale {
  /** Whether the customer still wants it. */
  isWanted: () => boolean;
  sell: () => unknown;
  giveUp: () => unknown;
}

/** Nobody pays for a second wash who hasn't got the first: they get that, or decide knowing of it. */
export function useClaimBeforeSale() {
  const { claimEarlier } = useUnclaimedPurchases();
  const { listWashes, isOfAccount, canBeHad, showCode } = useUnclaimedWashes();
  const findLeftCode = useFindLeftCode();
  const { codeNav } = useRetailWashCheckoutNavWashWizard();
  const { getInvoiceById } = useInvoiceEndpoints();
  const inNameOf = useInNameOf();
  const { locations } = useLocationContext();
  const { confirm, showError } = useModal();
  const handleError = useErrorHandler();

  const describe = (name: string, siteId: string | null | undefined) => {
    const site = locations.find(({ external_id__c }) => external_id__c === siteId);
    return site ? `${name} at ${site.name}` : name;
  };

  const mayBePaid = ({ invoiceId, buyer }: UnclaimedWash) =>
    getInvoiceById(invoiceId, inNameOf(buyer)).then(
      invoice => isPaid(invoicePayments.latest(invoice)),
      // Reported by the request. Nobody is to pay twice because of it.
      () => true,
    );

  const getPaidWash = (wash: UnclaimedWash) =>
    showCode(wash, () => true)
      .then(isShown => isShown || Promise.reject(new Error('There is no code for a paid wash')))
      .catch(error => handleError(error, isGone(error) ? error.message : NO_CODE_YET));

  const claimPaidWash = async (sale: WashSale): Promise<unknown> => {
    const { isWanted, sell, giveUp } = sale;
    // Whose payment was broken off is given up by that, where the server can be reached.
    await claimEarlier();
    const kept = await listWashes();
    const arePaid = await Promise.all(kept.map(mayBePaid));
    const washes = kept.filter((_, index) => arePaid[index]);
    const isHere = await Promise.all(washes.map(canBeHad));
    const washesHere = washes.filter((_, index) => isHere[index]);

    const ownWash = washesHere.find(isOfAccount);
    // The request has reported any other failure.
    const outcome = ownWash && (await showCode(ownWash, isWanted).catch(error => isGone(error) && error));
    if (outcome === true) return giveUp();
    if (outcome) return showAfterwards(() => showError(outcome.message, outcome.headline, () => claimPaidWash(sale)));

    const [here] = washesHere;
    // Whoever has bought another wash, knowing of those elsewhere, isn't asked each time.
    const isNews = here || washes.some(({ isPassedUp }) => !isPassedUp);
    if (!isNews || !isWanted()) return sell();

    return showAfterwards(() =>
      confirm({
        headerText: 'You have a paid wash',
        message: `It is still waiting for you: ${washes.map(({ goods: { name, request } }) => describe(name, request.locationExtId)).join(', ')}.`,
        ...(here
          ? {
              confirmText: 'Get It Now',
              onConfirm: () => Promise.all([getPaidWash(here), giveUp()]),
              denyText: 'Buy Another',
              onDeny: sell,
            }
          : { confirmText: 'Buy Another', onConfirm: sell }),
        onCancel: giveUp,
      }),
    );
  };

  return async (sale: WashSale) => {
    const code = await findLeftCode();
    if (!code || !sale.isWanted()) return claimPaidWash(sale);

    const wash = toShownCode(code);
    const name = code.wash_type?.display_name || code.wash_type?.name || 'Car Wash';
    return showAfterwards(() =>
      confirm({
        headerText: 'You have an unused wash',
        message: `Its code is still good: ${describe(name, wash.siteId)}.`,
        confirmText: 'Get It Now',
        onConfirm: () => Promise.all([codeNav(wash), sale.giveUp()]),
        denyText: 'Buy Another',
        onDeny: () => claimPaidWash(sale),
        onCancel: sale.giveUp,
      }),
    );
  };
}

/** A code that the customer has left, where the site hasn't taken it. */
function useFindLeftCode() {
  const { incompleteActivity, isCodeLeft, fetchUserActivity } = useUserActivity();

  return async () => {
    if (!isCodeLeft || !incompleteActivity) return undefined;
    // Reported by the request. Nobody is to pay twice because of it.
    return fetchUserActivity().catch(() => incompleteActivity);
  };
}

const isGone = (error: unknown) => error instanceof WashGoneError;

const NO_CODE_YET =
  'Your wash is paid, but we could not get its code yet. Please try again later, or contact support. You will not be charged again.';
