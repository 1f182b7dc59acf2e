import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useAccountDataNullableAttendantApp } from './accountData';

/** The steps between the screens on which staff act for a customer. */
export function useAttendantWizardNavHelpers() {
  const { isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const navigation = useAttendantWizardNavigation();
  const open = useOpenInWizard();

  const goToGarage = (selectMode: ESelectMode) =>
    navigation.navigate(EAttendantWizardScreens.Garage, { screen: EGarageScreens.Initial, params: { selectMode } });

  const openInWizard =
    <Screen extends EAttendantWizardScreens>(screen: Screen) =>
    (params: AttendantWizardParamList[Screen]) =>
      open(screen, params as never);

  return {
    goToMigrateMemberLookup: openInWizard(EAttendantWizardScreens.MigrateMemberLookup),
    goToMigrateMemberFound: openInWizard(EAttendantWizardScreens.MigrateMemberFound),
    goToMigrateMemberLiveLookupConfirmUserInfo: openInWizard(
      EAttendantWizardScreens.MigrateMemberLiveLookupConfirmUserInfo,
    ),
    goToMigrateMemberCheckout: openInWizard(EAttendantWizardScreens.MigrateCheckout),
    goToMigrateMemberAdditionalPlans: () => openInWizard(EAttendantWizardScreens.MigrateAdditionalPlans)(undefined),
    goToRFIDScan: () => openInWizard(EAttendantWizardScreens.MigrateMemberScanRFID)(undefined),
    goToLicensePlateScan: () => openInWizard(EAttendantWizardScreens.ScanLookupLicensePlate)(undefined),
    goToMigrateViaLicensePlateScan: () =>
      openInWizard(EAttendantWizardScreens.MigrateMemberScanLicensePlate)(undefined),

    goToAccountActionScreen: (showAccountPicker?: boolean) =>
      navigation.navigate(EAttendantWizardScreens.AccountActions, { showAccountPicker }),
    goToGarage,
    /** Where each car has a membership of its own, the car is chosen first. */
    goToManageMembership: () =>
      isChargePerVehicle
        ? goToGarage(ESelectMode.Manage)
        : navigation.navigate(EAttendantWizardScreens.ManageMembership),
    goBack: () => navigation.goBack(),
  };
}
