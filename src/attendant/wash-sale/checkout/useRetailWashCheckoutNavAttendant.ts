import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { getWizardScreen } from '@/attendant/routes/getWizardScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { isExteriorSession, isInteriorSession } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useRestartWizard } from '@/attendant/sessions/useRestartWizard';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { useModal } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CheckoutNavigator } from '@/features/wash-checkout/CheckoutNavigator';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { getCodeScreen } from '@/features/wash-checkout/getCodeScreen';
import { showAfterwards } from '@/features/wash-checkout/showAfterwards';
import { useOpenHome } from './useOpenHome';

const { EdgeDeviceVacuumScan, GenerateCode, Home, InteriorHome, InteriorServices, RetailWashCheckout } =
  EAttendantWizardScreens;

/** Where the answers to a checkout lead staff. Cameras know the cars themselves: theirs need no code. */
export function useRetailWashCheckoutNavAttendant(): CheckoutNavigator {
  const { wizardLocation } = useGetWashContext();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const hasCameras = useShowAutomatedVehicleDetection();
  const { setAddedVehicleId } = useVehicleContextAttendantApp();
  const { showError } = useModal();
  const navigation = useAttendantAppNavigation();
  const openInWizard = useOpenInWizard();
  const openHome = useOpenHome();
  const restartWizard = useRestartWizard();

  const codeNav = (params: CodeScreenParams) => {
    setAddedVehicleId(undefined);
    const { code, invoice, terminalPaymentCard, interiorOnlyPurchase } = params;
    const screen = getCodeScreen(code, wizardLocation);
    if (screen === 'vacuumScan') return restartWizard(EdgeDeviceVacuumScan, params);
    if (screen === 'gateScan' && code) {
      return navigation.navigate(EAttendantAppScreen.VOvevScanQrCodeScreen, { ...params, code });
    }

    const afterSale = { washCompleteData: { invoice, terminalPaymentCard }, showSessionStatusPicker: false };
    const isInterior = isInteriorSession(selectedTunnelSession) || interiorOnlyPurchase;
    if (hasCameras && wizardLocation?.offers_interior_services && isInterior) {
      return restartWizard(InteriorHome, afterSale, InteriorServices);
    }
    if (hasCameras && isExteriorSession(selectedTunnelSession)) return restartWizard(Home, afterSale);
    // A further code takes the place of the one that is shown, and nobody is thanked again.
    return getWizardScreen() === GenerateCode
      ? openInWizard(GenerateCode, params)
      : restartWizard(GenerateCode, params);
  };

  return {
    codeNav,
    noCodesNav: isPaid => openInWizard(GenerateCode, { code: false, addOns: [], tipAmount: 0, isPaid }),
    paymentRequiredNav: params => openInWizard(RetailWashCheckout, params),
    remoteWashSuccessNav: () =>
      showAfterwards(() => showError('Remote wash purchases are not supported in attendant mode')),
    failedFleetPaymentNav(message) {
      openHome();
      showAfterwards(() => showError(message));
    },
  };
}
