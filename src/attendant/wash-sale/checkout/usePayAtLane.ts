import { useServed } from '@/attendant/acting-for/ServedContext';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { usePaidTwice } from '@/attendant/sessions/washes/PaidTwiceContext';
import { getWashPlaces } from '@/attendant/sessions/washes/visitWashes';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { useClaimedPayment } from '@/features/checkout/unclaimed/useClaimedPayment';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { describeRedemption } from '@/features/wash-checkout/describeRedemption';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { usePayForCheckout } from '@/features/wash-checkout/usePayForCheckout';
import { useOpenHome } from './useOpenHome';
import { useRetailWashCheckoutAttendant } from './useRetailWashCheckoutAttendant';

/** Takes the money for the wash of the car at the lane, and then gets the wash. */
export function usePayAtLane(checkoutId: number) {
  const { invoice, loadingInvoice, storedWashState, payBy, payInvoice } = useRetailWashInvoiceContext();
  const { loadingUserPaymentInformation } = usePaymentMethodsContext();
  const { served } = useServed();
  const { watch } = usePaidTwice();
  const { currentVehicle, setAddedVehicleId } = useVehicleContextAttendantApp();
  const wash = useGetWashContext();
  const openHome = useOpenHome();

  const sale = {
    checkoutId,
    storedWashApplied: storedWashState.storedWashApplied,
    vehicleId: currentVehicle?.vehicleId,
    tunnelSessionId: served.sessionId,
    interiorLaneId: wash.requestedInteriorLaneId,
  };
  const places = getWashPlaces(getPurchasedWashes(wash));
  const goods = invoice && ({ kind: 'wash', request: describeRedemption(wash, sale, { invoice }), places } as const);
  const { claimPayment, isPaying, endClaim } = useClaimedPayment(invoice, goods);
  const { validateAndRedeemCheckout, redeemingCheckout } = useRetailWashCheckoutAttendant(endClaim);

  const { paying, ...payment } = usePayForCheckout({
    ...sale,
    invoice,
    payBy: way => claimPayment(() => payBy(way)),
    payInvoice: (...params) => claimPayment(() => payInvoice(...params)),
    validateAndRedeemWash(request, paid, ...card) {
      // What is paid is had with this car, also when its answer is lost.
      setAddedVehicleId(undefined);
      watch({ kind: 'wash', request, places });
      return validateAndRedeemCheckout(request, paid, ...card);
    },
    onPaymentFailed: openHome,
  });
  // A retry at another site redeems without the button.
  return {
    ...payment,
    isBusy: isPaying || paying || redeemingCheckout || loadingUserPaymentInformation || loadingInvoice,
  };
}
