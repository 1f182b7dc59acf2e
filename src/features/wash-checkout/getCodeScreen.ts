import { ECodeType, EVacuumMode, EWashTypeServices } from '@/common';
import type { Site } from '@/features/locations/Site';
import { EWashWizardRouteNames } from '@/features/navigation/EWashWizardRouteNames';
import type { WashCode } from '@/features/wash-codes/WashCode';

type CodeScreen =
  | EWashWizardRouteNames.EdgeDeviceVacuumScan
  | EWashWizardRouteNames.GeneratedCode
  | EWashWizardRouteNames.VOvevScanQRCode;

type MaybeSite = Site | null | undefined;

/** By the way in which the site takes a code. */
export function getCodeScreen(code: WashCode | false, site: MaybeSite, siteOfVacuums: MaybeSite = site): CodeScreen {
  const isVacuum = code && code.wash_type?.service__c === EWashTypeServices.Vacuum;
  if (isVacuum && siteOfVacuums?.edgeDevices?.length && siteOfVacuums.vacuum_mode === EVacuumMode.ScanQrCode) {
    return EWashWizardRouteNames.EdgeDeviceVacuumScan;
  }
  return site?.code_type__c === ECodeType.ScanCode
    ? EWashWizardRouteNames.VOvevScanQRCode
    : EWashWizardRouteNames.GeneratedCode;
}
