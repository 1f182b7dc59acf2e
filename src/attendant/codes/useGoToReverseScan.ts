import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import type { WashCode } from '@/features/activity/WashCode';

/** Has the code of a kiosk scanned, which then takes the wash's own. */
export function useGoToReverseScan() {
  const openInWizard = useOpenInWizard();
  return (code: WashCode) => openInWizard(EAttendantWizardScreens.KioskCodeScannerScreen, { code });
}
