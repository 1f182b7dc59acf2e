import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { type CodeScreen, getCodeScreen } from '@/features/wash-checkout/getCodeScreen';

/** The route that shows the customer a code, by the way in which the site takes it. */
export function getCodeRoute(...code: Parameters<typeof getCodeScreen>) {
  return CODE_ROUTES[getCodeScreen(...code)];
}

const CODE_ROUTES = {
  vacuumScan: EWashWizardRouteNames.EdgeDeviceVacuumScan,
  gateScan: EWashWizardRouteNames.VOvevScanQRCode,
  code: EWashWizardRouteNames.GeneratedCode,
} as const satisfies Record<CodeScreen, EWashWizardRouteNames>;
