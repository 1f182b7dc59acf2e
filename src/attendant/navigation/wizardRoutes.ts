import type { ComponentType } from 'react';
import { AutomatedVehicleDetectionScreen } from '@/attendant/boards/AutomatedVehicleDetectionScreen';
import { CaptureVehicleImageScreen } from '@/attendant/boards/CaptureVehicleImageScreen';
import { InteriorServicesManagementScreen } from '@/attendant/boards/InteriorServicesManagementScreen';
import { AttendantWizardCodeScreen } from '@/attendant/codes/AttendantWizardCodeScreen';
import { EdgeDeviceVacuumScanCodeScreenAttendantApp } from '@/attendant/codes/EdgeDeviceVacuumScanCodeScreenAttendantApp';
import { KioskCodeScannerAttendantApp } from '@/attendant/codes/KioskCodeScannerAttendantApp';
import { ScannedCodeScreenAttendantApp } from '@/attendant/codes/ScannedCodeScreenAttendantApp';
import { GarageNavigatorAttendantApp } from '@/attendant/garage/GarageNavigatorAttendantApp';
import { ManagePaymentMethodsAttendantApp } from '@/attendant/garage/ManagePaymentMethodsAttendantApp';
import { AttendantGiftCardNavigator } from '@/attendant/gift-cards/AttendantGiftCardNavigator';
import { AttendantWizardMigrateAdditionalPlansScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateAdditionalPlansScreen';
import { AttendantWizardMigrateAddVehicleScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateAddVehicleScreen';
import { AttendantWizardMigrateCheckoutScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateCheckoutScreen';
import { AttendantWizardMigrateLicensePlateFound } from '@/attendant/legacy-migration/AttendantWizardMigrateLicensePlateFound';
import { AttendantWizardMigrateMemberFoundScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberFoundScreen';
import { AttendantWizardMigrateMemberLiveLookupConfirmUserInfoScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberLiveLookupConfirmUserInfoScreen';
import { AttendantWizardMigrateMemberLookupScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberLookupScreen';
import { AttendantWizardMigrateMemberScanLicensePlateScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberScanLicensePlateScreen';
import { AttendantWizardMigrateMemberScanRFIDScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberScanRFIDScreen';
import { ZudLegacyMigratorAttendantApp } from '@/attendant/legacy-migration/ZudLegacyMigratorAttendantApp';
import { MemberLookUpAttendantMode } from '@/attendant/lookup/MemberLookUpAttendantMode';
import { ScanLookupLicensePlate } from '@/attendant/lookup/ScanLookupLicensePlate';
import { ScanLookupRfid } from '@/attendant/lookup/ScanLookupRfid';
import { ScanLookupVin } from '@/attendant/lookup/ScanLookupVin';
import { AccountSharingHomeAttendantApp } from '@/attendant/membership/AccountSharingHomeAttendantApp';
import { AccountSharingNavigatorAttendantApp } from '@/attendant/membership/AccountSharingNavigatorAttendantApp';
import { ManageMembershipCancelPlanAttendantApp } from '@/attendant/membership/ManageMembershipCancelPlanAttendantApp';
import { ManageMembershipPausePlanScreenAttendantApp } from '@/attendant/membership/ManageMembershipPausePlanScreenAttendantApp';
import { ManageMembershipRetentionOfferAttendantApp } from '@/attendant/membership/ManageMembershipRetentionOfferAttendantApp';
import { ManageMembershipScreenAttendantApp } from '@/attendant/membership/ManageMembershipScreenAttendantApp';
import { AttendantWizardPlanSignupCreateCustomerScreen } from '@/attendant/new-customer/AttendantWizardPlanSignupCreateCustomerScreen';
import { AttendantWizardRetailWashCreateCustomerScreen } from '@/attendant/new-customer/AttendantWizardRetailWashCreateCustomerScreen';
import { AttendantWizardCaptureRfid } from '@/attendant/plan-sale/AttendantWizardCaptureRfid';
import { AttendantWizardPlanCheckoutScreen } from '@/attendant/plan-sale/AttendantWizardPlanCheckoutScreen';
import { AttendantWizardPlanSignupManageVehicleScreen } from '@/attendant/plan-sale/AttendantWizardPlanSignupManageVehicleScreen';
import { AttendantWizardSelectPlanScreen } from '@/attendant/plan-sale/AttendantWizardSelectPlanScreen';
import { AttendantWizardSelectPlanUpsellScreen } from '@/attendant/plan-sale/AttendantWizardSelectPlanUpsellScreen';
import { AttendantWizardSelectPriceScreen } from '@/attendant/plan-sale/AttendantWizardSelectPriceScreen';
import { AttendantWizardSignatureScreen } from '@/attendant/plan-sale/AttendantWizardSignatureScreen';
import { WashBookBalanceDetailsScreen } from '@/attendant/prepaid-promotions/balance/WashBookBalanceDetailsScreen';
import { WashBookLookupBalanceScreen } from '@/attendant/prepaid-promotions/balance/WashBookLookupBalanceScreen';
import { WashBookSelectAction } from '@/attendant/prepaid-promotions/balance/WashBookSelectAction';
import { PrepaidPlansWizard } from '@/attendant/prepaid-promotions/plans/PrepaidPlansWizard';
import { WashBookWizardAttendantApp } from '@/attendant/prepaid-promotions/wash-books/WashBookWizardAttendantApp';
import { MerchandiseCartScreen } from '@/attendant/products/MerchandiseCartScreen';
import { MerchandiseScreen } from '@/attendant/products/MerchandiseScreen';
import { EAttendantWizardScreens as Screen } from '@/attendant/routes/EAttendantWizardScreens';
import { AttendantWizardCleaningCategoryScreen } from '@/attendant/wash-sale/AttendantWizardCleaningCategoryScreen';
import { AttendantWizardHaveAttachmentsScreen } from '@/attendant/wash-sale/AttendantWizardHaveAttachmentsScreen';
import { AttendantWizardRetailWashCheckoutScreen } from '@/attendant/wash-sale/AttendantWizardRetailWashCheckoutScreen';
import { AttendantWizardSelectAddOnsScreen } from '@/attendant/wash-sale/AttendantWizardSelectAddOnsScreen';
import { AttendantWizardSelectDetailAddOnsScreen } from '@/attendant/wash-sale/AttendantWizardSelectDetailAddOnsScreen';
import { AttendantWizardSelectDetailWashScreen } from '@/attendant/wash-sale/AttendantWizardSelectDetailWashScreen';
import { AttendantWizardSelectInteriorAddOnsScreen } from '@/attendant/wash-sale/AttendantWizardSelectInteriorAddOnsScreen';
import { AttendantWizardSelectInteriorWashScreen } from '@/attendant/wash-sale/AttendantWizardSelectInteriorWashScreen';
import { AttendantWizardUpgradeToMembershipScreen } from '@/attendant/wash-sale/AttendantWizardUpgradeToMembershipScreen';
import { SelectWashScreenRouter } from '@/attendant/wash-sale/SelectWashScreenRouter';
import { MemberAccountActionScreen } from '@/attendant/wizard/account-actions/MemberAccountActionScreen';
import { ExteriorAttendantWizardHomeScreen } from '@/attendant/wizard/home/ExteriorAttendantWizardHomeScreen';
import { InteriorAttendantWizardHomeScreen } from '@/attendant/wizard/home/InteriorAttendantWizardHomeScreen';
import { EConfigurableText } from '@/common';
import type { MobileUser, useConfigurableText } from '@/core';
import type { Site } from '@/features/locations/Site';
import type { RetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import {
  ACCOUNT_ACTIONS,
  BACK_ONLY,
  BOARD,
  CANCEL,
  CLOSE,
  CLOSE_DEFAULT_BACK,
  CLOSE_SCREEN,
  CODE,
  EXTERIOR,
  FIXED,
  FROM_ATTENDANT_HOME,
  INTERIOR_HOME,
  LOOKUP,
  MENU,
  NO_WAY_BACK,
  NOTHING,
  OWN,
  SALE,
  SALE_DEFAULT_BACK,
  SCANNED_CODE,
  SLIDE_UP,
  VACUUM,
  WIZARD_HOME,
  type WizardHeader,
} from './wizardHeaders';

export interface WizardRoute extends WizardHeader {
  /** The screen's code runs when it is first opened. */
  getComponent: () => ComponentType;
  title?: string;
  getTitle?: (look: WizardLook) => string | undefined;
  /** For headers that some sites do without. */
  getHeaderShown?: (look: WizardLook) => boolean;
}

/** What headers are made of. */
export interface WizardLook {
  site?: Site;
  text: ReturnType<typeof useConfigurableText>;
  customer?: MobileUser;
  retentionOffer?: RetentionOffer;
}

/** The screens of the attendant wizard. The first is its home. */
export const WIZARD_ROUTES: Record<Exclude<Screen, Screen.Maintenance>, WizardRoute> = {
  [Screen.Home]: { getComponent: () => ExteriorAttendantWizardHomeScreen, title: 'Attendant Wizard', ...WIZARD_HOME },
  [Screen.InteriorHome]: {
    getComponent: () => InteriorAttendantWizardHomeScreen,
    title: 'Interior Service',
    ...INTERIOR_HOME,
  },
  [Screen.AutomatedVehicleDetection]: {
    getComponent: () => AutomatedVehicleDetectionScreen,
    title: 'Automated Vehicle Detection',
    ...BOARD,
  },
  [Screen.HaveAttachments]: {
    getComponent: () => AttendantWizardHaveAttachmentsScreen,
    title: 'Have Attachments?',
    ...SALE,
  },
  [Screen.SelectWash]: { getComponent: () => SelectWashScreenRouter, title: 'Select a Wash', ...SALE },
  [Screen.UpgradeToMembership]: {
    getComponent: () => AttendantWizardUpgradeToMembershipScreen,
    title: 'Upgrade to Membership',
    ...SALE,
  },
  [Screen.SelectAddOns]: { getComponent: () => AttendantWizardSelectAddOnsScreen, title: 'Select Add Ons', ...SALE },
  [Screen.SelectInteriorWash]: {
    getComponent: () => AttendantWizardSelectInteriorWashScreen,
    title: 'Select Interior Wash',
    ...SALE,
  },
  [Screen.SelectInteriorAddOns]: {
    getComponent: () => AttendantWizardSelectInteriorAddOnsScreen,
    title: 'Select Interior Add Ons',
    ...SALE,
  },
  [Screen.SelectDetailWash]: {
    getComponent: () => AttendantWizardSelectDetailWashScreen,
    title: 'Select Detail Wash',
    ...SALE,
  },
  [Screen.SelectDetailAddOns]: {
    getComponent: () => AttendantWizardSelectDetailAddOnsScreen,
    title: 'Select Detail Add Ons',
    ...SALE,
  },
  [Screen.RetailWashCheckout]: {
    getComponent: () => AttendantWizardRetailWashCheckoutScreen,
    title: 'Checkout',
    ...SALE,
  },
  [Screen.RetailWashCreateCustomer]: {
    getComponent: () => AttendantWizardRetailWashCreateCustomerScreen,
    title: 'Create account',
    ...SALE_DEFAULT_BACK,
  },
  [Screen.GenerateCode]: { getComponent: () => AttendantWizardCodeScreen, title: 'Wash Code', ...CODE },
  [Screen.CaptureVehicleImage]: {
    getComponent: () => CaptureVehicleImageScreen,
    title: 'Capture Vehicle',
    ...EXTERIOR,
  },
  [Screen.SelectPrice]: { getComponent: () => AttendantWizardSelectPriceScreen, title: 'Select a Price', ...SALE },
  [Screen.PlanSignupCreateCustomer]: {
    getComponent: () => AttendantWizardPlanSignupCreateCustomerScreen,
    title: 'Create account',
    ...SALE,
  },
  [Screen.SelectPlan]: { getComponent: () => AttendantWizardSelectPlanScreen, title: 'Select a Plan', ...SALE },
  [Screen.SelectPlanUpsell]: {
    getComponent: () => AttendantWizardSelectPlanUpsellScreen,
    title: 'Select Plan Add Ons',
    ...SALE,
  },
  [Screen.AddVehicle]: {
    getComponent: () => AttendantWizardPlanSignupManageVehicleScreen,
    title: 'Add Vehicle',
    ...SALE,
  },
  [Screen.PlanCheckout]: { getComponent: () => AttendantWizardPlanCheckoutScreen, title: 'Checkout', ...SALE },
  [Screen.Signature]: { getComponent: () => AttendantWizardSignatureScreen, title: 'Review and Signature', ...SALE },
  [Screen.SetRFID]: {
    getComponent: () => AttendantWizardCaptureRfid,
    getTitle: ({ text }) => `Assign ${text(EConfigurableText.RfidTag, 'RFID Tag Number')}`,
    ...CLOSE_DEFAULT_BACK,
  },
  [Screen.MigrateMemberLookup]: {
    getComponent: () => AttendantWizardMigrateMemberLookupScreen,
    title: 'Migrate Member',
    ...EXTERIOR,
  },
  [Screen.MigrateMemberScanRFID]: {
    getComponent: () => AttendantWizardMigrateMemberScanRFIDScreen,
    getTitle: ({ text }) => `Scan ${text(EConfigurableText.RfidTag, 'RFID Tag Number')}`,
    ...BACK_ONLY,
    ...SLIDE_UP,
  },
  [Screen.MigrateMemberScanLicensePlate]: {
    getComponent: () => AttendantWizardMigrateMemberScanLicensePlateScreen,
    title: 'Scan License Plate',
    ...BACK_ONLY,
    ...SLIDE_UP,
  },
  [Screen.MigrateMemberLiveLookupConfirmUserInfo]: {
    getComponent: () => AttendantWizardMigrateMemberLiveLookupConfirmUserInfoScreen,
    title: 'Migrate Member',
    ...EXTERIOR,
  },
  [Screen.MigrateMemberFound]: {
    getComponent: () => AttendantWizardMigrateMemberFoundScreen,
    title: 'Migrate Member',
    ...EXTERIOR,
  },
  [Screen.MigrateAddVehicle]: {
    getComponent: () => AttendantWizardMigrateAddVehicleScreen,
    title: 'Migrate Member',
    ...EXTERIOR,
  },
  [Screen.MigrateCheckout]: {
    getComponent: () => AttendantWizardMigrateCheckoutScreen,
    title: 'Migrate Member',
    ...EXTERIOR,
  },
  [Screen.MigrateAdditionalPlans]: {
    getComponent: () => AttendantWizardMigrateAdditionalPlansScreen,
    title: 'Migrate Member',
    ...NO_WAY_BACK,
  },
  [Screen.MemberLookup]: { getComponent: () => MemberLookUpAttendantMode, title: 'Lookup Member', ...LOOKUP },
  [Screen.PauseMembership]: {
    getComponent: () => ManageMembershipPausePlanScreenAttendantApp,
    getTitle: ({ text }) => text(EConfigurableText.InAppPauseNavigationHeader, 'Pause Membership'),
    ...EXTERIOR,
  },
  [Screen.CancelMembership]: {
    getComponent: () => ManageMembershipCancelPlanAttendantApp,
    getTitle: ({ text }) => text(EConfigurableText.CancelPlanBanner, 'Cancel Membership'),
    ...EXTERIOR,
  },
  [Screen.RetentionOffer]: {
    getComponent: () => ManageMembershipRetentionOfferAttendantApp,
    getTitle: ({ retentionOffer }) => retentionOffer?.nav_header_text || 'Cancel Membership',
    ...NOTHING,
    ...FIXED,
  },
  [Screen.ScannedCodeScreen]: {
    getComponent: () => ScannedCodeScreenAttendantApp,
    title: 'Wash Code',
    getHeaderShown: ({ site }) => !site?.hide_header_wash_redemption_screen,
    ...SCANNED_CODE,
    ...FIXED,
  },
  [Screen.EdgeDeviceVacuumScan]: {
    getComponent: () => EdgeDeviceVacuumScanCodeScreenAttendantApp,
    title: 'Scan Vacuum Code',
    ...VACUUM,
  },
  [Screen.ManagePaymentMethods]: {
    getComponent: () => ManagePaymentMethodsAttendantApp,
    title: 'Manage Payment Methods',
    ...CLOSE_SCREEN,
    ...SLIDE_UP,
  },
  [Screen.AccountActions]: {
    getComponent: () => MemberAccountActionScreen,
    getTitle: ({ customer }) =>
      customer ? `Account Actions for ${customer.name || 'Name not collected'}` : 'Account Actions',
    ...ACCOUNT_ACTIONS,
    ...FIXED,
  },
  [Screen.ScanLookupLicensePlate]: {
    getComponent: () => ScanLookupLicensePlate,
    title: 'Scan Vehicle',
    ...CANCEL,
    ...SLIDE_UP,
  },
  [Screen.ScanLookupVin]: { getComponent: () => ScanLookupVin, title: 'Scan VIN', ...CANCEL, ...SLIDE_UP },
  [Screen.ScanLookupRFID]: { getComponent: () => ScanLookupRfid, title: 'Scan RFID', ...CANCEL, ...SLIDE_UP },
  [Screen.Garage]: { getComponent: () => GarageNavigatorAttendantApp, ...OWN, ...SLIDE_UP },
  [Screen.GiftCards]: { getComponent: () => AttendantGiftCardNavigator, ...OWN, ...SLIDE_UP },
  [Screen.ManageMembership]: {
    getComponent: () => ManageMembershipScreenAttendantApp,
    getTitle: ({ customer }) => `Manage ${customer?.name || 'User'}'s Membership`,
    ...EXTERIOR,
  },
  [Screen.MigrateLicensePlateFound]: {
    getComponent: () => AttendantWizardMigrateLicensePlateFound,
    title: 'Migrate Existing Member',
    ...EXTERIOR,
  },
  [Screen.KioskCodeScannerScreen]: { getComponent: () => KioskCodeScannerAttendantApp, ...OWN },
  [Screen.AccountSharingNavigator]: { getComponent: () => AccountSharingNavigatorAttendantApp, ...OWN },
  [Screen.AccountSharingHome]: {
    getComponent: () => AccountSharingHomeAttendantApp,
    title: 'Account Sharing',
    ...EXTERIOR,
  },
  [Screen.MerchandiseSales]: { getComponent: () => MerchandiseScreen, title: 'Product Sales', ...CLOSE, ...SLIDE_UP },
  [Screen.MerchandiseCart]: {
    getComponent: () => MerchandiseCartScreen,
    title: 'Review Your Purchase',
    ...CLOSE,
    ...SLIDE_UP,
  },
  [Screen.ZudLegacyMigrator]: {
    getComponent: () => ZudLegacyMigratorAttendantApp,
    title: 'ZUD Legacy Migration',
    ...EXTERIOR,
  },
  [Screen.InteriorServices]: {
    getComponent: () => InteriorServicesManagementScreen,
    title: 'Interior Services',
    ...MENU,
  },
  [Screen.CleaningCategory]: {
    getComponent: () => AttendantWizardCleaningCategoryScreen,
    title: 'Cleaning Category',
    ...EXTERIOR,
  },
  [Screen.WashBooks]: {
    getComponent: () => WashBookWizardAttendantApp,
    title: 'Purchase Wash Book',
    ...FROM_ATTENDANT_HOME,
  },
  [Screen.WashBooksSelectAction]: { getComponent: () => WashBookSelectAction, title: 'Wash Books', ...CLOSE },
  [Screen.WashBooksLookupBalance]: {
    getComponent: () => WashBookLookupBalanceScreen,
    title: 'Lookup Wash Book Balance',
    ...EXTERIOR,
  },
  [Screen.WashBooksBalanceDetails]: {
    getComponent: () => WashBookBalanceDetailsScreen,
    title: 'Wash Book Balance',
    ...EXTERIOR,
  },
  [Screen.PrepaidPlans]: {
    getComponent: () => PrepaidPlansWizard,
    title: 'Purchase Prepaid Plan',
    ...FROM_ATTENDANT_HOME,
  },
};
