import { ECodeType, EVacuumMode, EWashTypeServices } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { Site } from '@/features/locations/Site';

/** The vacuum's own code is scanned, the gate's own code is scanned, or the customer's code is shown. */
export type CodeScreen = 'vacuumScan' | 'gateScan' | 'code';

type MaybeSite = Site | null | undefined;

/** By the way in which the site takes a code. */
export function getCodeScreen(code: WashCode | false, site: MaybeSite, siteOfVacuums: MaybeSite = site): CodeScreen {
  const isVacuum = code && code.wash_type?.service__c === EWashTypeServices.Vacuum;
  if (isVacuum && siteOfVacuums?.edgeDevices?.length && siteOfVacuums.vacuum_mode === EVacuumMode.ScanQrCode) {
    return 'vacuumScan';
  }
  return site?.code_type__c === ECodeType.ScanCode ? 'gateScan' : 'code';
}
