import type { VehicleRecord } from '@/core';
import type { RemoteWashAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import type { WashCode } from '@/features/wash-codes/WashCode';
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
  [EWashWizardRouteNames.ScannedCode]: Pick<
    CodeScreenParams,
    'code' | 'addOns' | 'tipAmount' | 'invoice' | 'userActivityId'
  > & { vehicle?: VehicleRecord | null };
  [EWashWizardRouteNames.KioskCodeScannerScreen]: { code: WashCode };
  [EWashWizardRouteNames.VOvevScanQRCode]: CodeScreenParams & { receiptUrl?: string | null };
  [EWashWizardRouteNames.RwThankYouForPurchase]: Pick<RemoteWashAnswer, 'remoteWash' | 'washType' | 'addOns'>;
  [EWashWizardRouteNames.EdgeDeviceVacuumScan]: CodeScreenParams;
  [EWashWizardRouteNames.MemberWashCodeNotAllowed]: undefined;
};
