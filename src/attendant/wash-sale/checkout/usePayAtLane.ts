import { useServed } from '@/attendant/acting-for/ServedContext';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { getHomeScreen } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useGiveBackSecondWash } from '@/attendant/sessions/washes/useGiveBackSecondWash';
import { getWashPlaces } from '@/attendant/sessions/washes/visitWashes';
import { useModal, useOnChange, useToRef } from '@/core';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useClaimedPayment } from '@/features/checkout/unclaimed/useClaimedPayment';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { describeRedemption } from '@/features/wash-checkout/describeRedemption';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { showAfterwards } from '@/features/wash-checkout/showAfterwards';
import { usePayForCheckout } from '@/features/wash-checkout/usePayForCheckout';
import { useRetailWashNavToCheckoutContext } from './RetailWashNavToCheckoutContext';
import { useRetailWashCheckoutAttendant } from './useRetailWashCheckoutAttendant';

/** Takes the money for the wash of the car at the lane, and then gets the wash. */
export function usePayAtLane(checkoutId: number) {
  const { invoice, loadingInvoice, storedWashState, payBy, payInvoice } = useRetailWashInvoiceContext();
  const { loadingUserPaymentInformation } = usePaymentMethodsContext();
  const { served, getServed } = useServed();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const { isFurtherWash } = useRetailWashNavToCheckoutContext();
  const { showError } = useModal();
  const { currentVehicle, setAddedVehicleId } = useVehicleContextAttendantApp();
  const wash = useGetWashContext();
  const openInWizard = useOpenInWizard();

  const sale = {
    checkoutId,
    storedWashApplied: storedWashState.storedWashApplied,
    vehicleId: currentVehicle?.vehicleId,
    tunnelSessionId: served.sessionId,
    interiorLaneId: wash.requestedInteriorLaneId,
  };
  const places = isFurtherWash ? undefined : getWashPlaces(getPurchasedWashes(wash));
  const goods = invoice && ({ kind: 'wash', request: describeRedemption(wash, sale, { invoice }), places } as const);
  const { claimPayment, isPaying, endClaim } = useClaimedPayment(invoice, goods);
  // Staff may say so in the press that pays.
  const latestPlaces = useToRef(places);
  useOnChange(() => {
    if (goods && isFurtherWash) unclaimedPurchases.note(invoice.id, { goods });
  }, [isFurtherWash]);
  const { validateAndRedeemCheckout, redeemingCheckout } = useRetailWashCheckoutAttendant(endClaim);
  const giveBackSecondWash = useGiveBackSecondWash();

  const giveUp = async () => {
    await endClaim();
    if (getServed().sale === served.sale) openInWizard(getHomeScreen(selectedTunnelSession));
    return undefined;
  };

  const getWash: typeof validateAndRedeemCheckout = async (request, paid, ...card) => {
    // What is paid is had with this car, also when its answer is lost.
    setAddedVehicleId(undefined);
    const second = paid && (await giveBackSecondWash({ kind: 'wash', request, places: latestPlaces.current }, paid));
    const answer = await (second?.isGivenBack ? giveUp() : validateAndRedeemCheckout(request, paid, ...card));
    if (second) showAfterwards(() => showError(second.notice.message, second.notice.headline));
    return answer;
  };

  const { paying, ...payment } = usePayForCheckout({
    ...sale,
    invoice,
    payBy: way => claimPayment(() => payBy(way)),
    payInvoice: (...params) => claimPayment(() => payInvoice(...params)),
    validateAndRedeemWash: getWash,
    onPaymentFailed: () => openInWizard(EAttendantWizardScreens.Home),
  });
  // A retry at another site redeems without the button.
  return {
    ...payment,
    isBusy: isPaying || paying || redeemingCheckout || loadingUserPaymentInformation || loadingInvoice,
  };
}
