import { use } from 'react';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { getWizardScreen } from '@/attendant/routes/getWizardScreen';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useModal } from '@/core';
import { BottomSheetContext } from '@/ui';
import { getHomeScreen } from './sessionKinds';
import type { TunnelSession } from './TunnelSession';

const { AutomatedVehicleDetection, Home, InteriorHome, InteriorServices } = EAttendantWizardScreens;
const { EdgeDeviceVacuumScan, GenerateCode, KioskCodeScannerScreen, ScannedCodeScreen } = EAttendantWizardScreens;

/** Nothing has been begun here yet. */
const BEFORE_SALE = [AutomatedVehicleDetection, Home, InteriorHome, InteriorServices];
/** The wash is sold already, and its code is needed. */
const AFTER_SALE = [EdgeDeviceVacuumScan, GenerateCode, KioskCodeScannerScreen, ScannedCodeScreen];

/** For a car that turns out to be somebody else's: leads staff out of the sale to the one before, and says why. */
export function useReturnToHome() {
  const { close, confirmWithButtons } = useModal();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const openInWizard = useOpenInWizard();

  return (session: TunnelSession) => {
    const screen = getWizardScreen();
    if (screen && AFTER_SALE.includes(screen)) return;
    // An open sheet may hold the cards or accounts of the customer before.
    closeBottomSheetModal();
    if (!screen || BEFORE_SALE.includes(screen)) return;
    openInWizard(getHomeScreen(session));
    confirmWithButtons({
      titleText: 'Another Customer',
      infoText: `This vehicle belongs to ${session.userData.name || 'somebody else'}. Please start again.`,
      buttons: [{ label: 'Okay', onPress: close }],
    });
  };
}
