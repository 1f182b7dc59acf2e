import { openWashWizard } from '@/customer/wash-wizard/openWashWizard';
import { EWashWizardRouteNames } from '@/features/navigation/EWashWizardRouteNames';
import type { WashCode } from '@/features/wash-codes/WashCode';

export const goToReverseScan = (code: WashCode) =>
  openWashWizard({ screen: EWashWizardRouteNames.KioskCodeScannerScreen, params: { code } });
