import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { openWashWizard } from '@/customer/wash-wizard/openWashWizard';
import type { WashCode } from '@/features/activity/WashCode';

export const goToReverseScan = (code: WashCode) =>
  openWashWizard({ screen: EWashWizardRouteNames.KioskCodeScannerScreen, params: { code } });
