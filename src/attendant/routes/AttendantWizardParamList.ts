import type { NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { Invoice } from '@/common';
import type { AccountSharingParamList } from '@/features/account-sharing/AccountSharingParamList';
import type { WashCode } from '@/features/activity/WashCode';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import type { EAttendantWizardScreens } from './EAttendantWizardScreens';
import type { GarageParamList } from './GarageParamList';
import type { WashBookBalance } from './WashBookBalance';

type ScreensWithParams = {
  [EAttendantWizardScreens.Home]: WizardHomeParams | undefined;
  [EAttendantWizardScreens.InteriorHome]: WizardHomeParams | undefined;
  [EAttendantWizardScreens.MemberLookup]: { memberEmail?: string; fromAttendantWizard?: boolean } | undefined;
  [EAttendantWizardScreens.AccountActions]: { showAccountPicker?: boolean; hideBackButton?: boolean } | undefined;
  [EAttendantWizardScreens.SelectWash]: SelectWashParams | undefined;
  [EAttendantWizardScreens.SelectAddOns]: { additionalWashOnly?: boolean } | undefined;
  [EAttendantWizardScreens.SelectInteriorWash]: { hideSkipButton?: boolean } | undefined;
  [EAttendantWizardScreens.RetailWashCheckout]: { checkoutId: number };
  [EAttendantWizardScreens.CaptureVehicleImage]: { laneId?: string } | undefined;

  [EAttendantWizardScreens.SetRFID]: LegacyPlanParams | undefined;
  [EAttendantWizardScreens.Signature]: LegacyPlanParams | undefined;
  [EAttendantWizardScreens.MigrateCheckout]: LegacyPlanParams;
  [EAttendantWizardScreens.MigrateAddVehicle]: LegacyPlanParams & MigratedVehicleParams;
  [EAttendantWizardScreens.PlanSignupCreateCustomer]:
    | (Partial<LegacyPlanParams> &
        MigratedVehicleParams & {
          posPlanIdNumber?: number;
          doesNotHaveLicensePlate?: boolean;
          rfidNumber?: string;
        })
    | undefined;
  [EAttendantWizardScreens.MigrateMemberLookup]:
    | { licensePlateStateValue?: string; licensePlateNumberValue?: string; rfidValue?: string }
    | undefined;
  [EAttendantWizardScreens.MigrateMemberFound]: LegacyPlanParams & DescribedVehicleParams;
  [EAttendantWizardScreens.MigrateLicensePlateFound]: DescribedVehicleParams | undefined;
  [EAttendantWizardScreens.MigrateMemberLiveLookupConfirmUserInfo]:
    | { licensePlateStateValue?: string; licensePlateNumberValue?: string; rfidValue?: string }
    | undefined;

  [EAttendantWizardScreens.GenerateCode]: AttendantCodeParams;
  [EAttendantWizardScreens.ScannedCodeScreen]: AttendantCodeParams;
  [EAttendantWizardScreens.EdgeDeviceVacuumScan]: AttendantCodeParams;
  [EAttendantWizardScreens.KioskCodeScannerScreen]: { code: WashCode };

  [EAttendantWizardScreens.MerchandiseCart]: { merchandiseQuantityItems: { id: number; quantity: number }[] };
  [EAttendantWizardScreens.WashBooksBalanceDetails]: { washBookCode: string; balanceData: WashBookBalance };
  [EAttendantWizardScreens.Garage]: NavigatorScreenParams<GarageParamList>;
  [EAttendantWizardScreens.GiftCards]: NavigatorScreenParams<ParamListBase> | undefined;
  [EAttendantWizardScreens.AccountSharingNavigator]: NavigatorScreenParams<AccountSharingParamList>;
};

export type AttendantWizardParamList = ScreensWithParams & {
  [Screen in Exclude<EAttendantWizardScreens, keyof ScreensWithParams>]: undefined;
};

export interface WizardHomeParams {
  /** The sale that has just been completed, for its receipt. */
  washCompleteData?: { invoice?: Invoice | null; terminalPaymentCard?: PaymentCard | null };
  /** The sale that has begun with the press that leads here. */
  sale?: number;
  /** Keeps what the sale has gathered so far. */
  preserveContext?: boolean;
  promptRedeemWashBookAfterPurchase?: boolean;
  showSessionStatusPicker?: boolean;
}

/** Of a promotion that was scanned. */
export interface SelectWashParams {
  initialPromoCode?: string;
  validForWashTypeIds?: number[];
  skipToCheckout?: boolean;
  isPromotionalFormCode?: boolean;
}

interface LegacyPlanParams {
  posPlanId?: string | number | null;
}

export interface DescribedVehicleParams {
  /** The new car that staff have just described. The plan of its plate is for it alone. */
  newVehicle?: VehicleFormValues;
}

interface MigratedVehicleParams {
  licensePlateNumber?: string;
  licensePlateState?: string;
  isTempTag?: boolean;
}

export type AttendantCodeParams = Pick<CodeScreenParams, 'code'> & Partial<CodeScreenParams>;
