import type { PropsWithChildren } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useOnceServed } from '@/attendant/acting-for/useOnceServed';
import { useSaleState } from '@/attendant/acting-for/useSaleState';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useGuestTunnelSessionContactPhoneState } from '@/attendant/sessions/useGuestTunnelSessionContactPhoneState';
import { useBrandingContext, useLoadingModal, useModal } from '@/core';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { useOneAtATime } from '@/ui';
import { EarlierPaymentModal } from './EarlierPaymentModal';
import { RetailWashNavToCheckoutContextProvider } from './RetailWashNavToCheckoutContext';
import { useIsWashWanted } from './useIsWashWanted';
import { useOpenHome } from './useOpenHome';
import { useRetailWashCheckoutAttendant } from './useRetailWashCheckoutAttendant';

/** Waits with an order until requests speak for whoever buys, and their data are there. */
export function RetailWashNavToCheckoutProvider({ children }: PropsWithChildren) {
  const { getServed } = useServed();
  const { isError, impersonateGuest, refreshUserAccountContext } = useUserContextAttendantApp();
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  // The contact is loaded here, so that it's known when the last step of a sale needs it.
  const { tunnelSessionContactReadyForCheckout: isContactReady } = useGuestTunnelSessionContactPhoneState();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();
  const openHome = useOpenHome();
  const order = useOrderWash();
  const { claimEarlier } = useUnclaimedPurchases();
  const remember = useStillServed();
  const { isWashWanted, isOrderWanted, isAsking } = useIsWashWanted();
  const { isBusy: isOrdering, run } = useOneAtATime();
  const [isWaiting, setIsWaiting] = useSaleState(false);
  const [isLong, setIsLong] = useSaleState(false);
  const { goOn, isWaiting: isAsked } = useOnceServed(async hasFailed => {
    if (!order) return showError('There must be a wash type selected to continue');
    if (hasFailed) return showError("We could not load the customer's data. Please try again.");

    const isStillServed = remember();
    // Staff hear of what was paid before the tablet went off, before they ask for the money again.
    setIsWaiting(true);
    await claimEarlier();
    setIsWaiting(false);
    if (isStillServed()) await run(async () => (await isOrderWanted()) && order());
  });
  // Shown anew, the spinner would take the place of what staff read of an earlier payment.
  useLoadingModal((isAsked || isWaiting || isOrdering) && !isLong && !isAsking, 'Generating Invoice');

  return (
    <RetailWashNavToCheckoutContextProvider
      value={{
        isContactReady,
        isWashWanted,
        goToCheckout() {
          if (isOrdering || isWaiting) return;
          const { customer, sale } = getServed();
          if (!customer && !guestUserId) {
            openInWizard(EAttendantWizardScreens.UpgradeToMembership);
            return showError('There must be a guest user to checkout as a guest.');
          }
          if (!customer) impersonateGuest({ goesOn: true });
          else if (isError) refreshUserAccountContext();
          setIsLong(false);
          goOn(now => now.sale === sale);
        },
      }}
    >
      {children}
      {isWaiting && <EarlierPaymentModal isLong={isLong} onLong={() => setIsLong(true)} onLeave={openHome} />}
    </RetailWashNavToCheckoutContextProvider>
  );
}

/** Nothing to order without a wash and a site. */
function useOrderWash() {
  const { served } = useServed();
  const wash = useGetWashContext();
  const { initiateCheckout } = useRetailWashCheckoutAttendant();
  const { wizardLocation, washSelections } = wash;
  const washes = getPurchasedWashes(wash);
  if (!wizardLocation || !washes) return undefined;

  return () =>
    initiateCheckout({
      ...washes,
      locationExtId: wizardLocation.external_id__c,
      storedWashId: washSelections.storedWashId,
      isRemoteWash: false,
      vehicleId: served.vehicleId ?? null,
      tunnelSessionId: served.sessionId ?? null,
      hasAttachments: washSelections.hasAttachments,
    });
}
