import type { WashCode } from '@/features/activity/WashCode';
import type { RemoteWashAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import type { ScannedCodeParams } from '@/features/wash-codes/code-screen/ScannedCodeCodeScreenGlobal';
import type { GateScanParams } from '@/features/wash-codes/gates/VOvevScanQRCodeScreen';
import type { EWashWizardRouteNames } from './EWashWizardRouteNames';

export type WashWizardParamList = {
  [EWashWizardRouteNames.SelectWashCategory]: undefined;
  [EWashWizardRouteNames.HaveAttachments]: undefined;
  [EWashWizardRouteNames.SelectWashType]: undefined;
  [EWashWizardRouteNames.SelectAddOns]: undefined;
  [EWashWizardRouteNames.SelectInteriorWashType]: undefined;
  [EWashWizardRouteNames.SelectInteriorAddOns]: undefined;
  [EWashWizardRouteNames.SelectDetailWashType]: undefined;
  [EWashWizardRouteNames.SelectDetailAddOns]: undefined;
  [EWashWizardRouteNames.PayPerWash]: { checkoutId: number };
  [EWashWizardRouteNames.GeneratedCode]: CodeScreenParams;
  [EWashWizardRouteNames.ScannedCode]: ScannedCodeParams;
  [EWashWizardRouteNames.KioskCodeScannerScreen]: { code: WashCode };
  [EWashWizardRouteNames.VOvevScanQRCode]: CodeScreenParams & GateScanParams;
  [EWashWizardRouteNames.RwThankYouForPurchase]: Pick<RemoteWashAnswer, 'remoteWash' | 'washType' | 'addOns'> &
    Pick<CodeScreenParams, 'services'>;
  [EWashWizardRouteNames.EdgeDeviceVacuumScan]: CodeScreenParams;
  [EWashWizardRouteNames.MemberWashCodeNotAllowed]: undefined;
};
