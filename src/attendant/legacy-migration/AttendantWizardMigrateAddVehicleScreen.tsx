import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/acting-for/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/navigation/useOpenInWizard';
import { AttendantWizardManageVehicle } from '@/attendant/vehicle-entry/AttendantWizardManageVehicle';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EAccountApproach } from '@/common';
import { EkLoadingScreen, useBrandingContext, useOnChange } from '@/core';
import { useMigrationMemberVehicleInfo } from '@/features/legacy-migration/vehicle/useMigrationMemberVehicleInfo';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { useFindExistingVehicleGlobal } from '@/features/vehicle-form/license-plate/useFindExistingVehicleGlobal';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';

interface AddVehicleParams {
  licensePlateNumber?: string;
  licensePlateState?: string;
  isTempTag?: boolean;
}

/** The car that an earlier plan is for, as far as anything is known of it. */
export const AttendantWizardMigrateAddVehicleScreen = withMigrationPosPlan<AddVehicleParams>(
  'MigrateAddVehicle',
  ({ posPlan, licensePlateNumber, licensePlateState, isTempTag }) => {
    const { info } = useBrandingContext();
    const accountVehicles = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext.accountVehicles;
    const { vehicleId, setVehicleId } = useVehicleContextAttendantApp();
    const findExistingVehicle = useFindExistingVehicleGlobal(accountVehicles);
    const { lookupMemberVehicle, isWaiting } = useMigrationMemberVehicleInfo({
      licensePlateNumber,
      licensePlateState,
      isTempTag,
      findExistingVehicle,
      fetchGarageVehicles: useFetchGarageVehicles().fetchGarageVehicles,
    });
    const actions = useAddVehicleActionsTryLinkSessionAttendantWizard();
    const openInWizard = useOpenInWizard();
    const goOn = () => openInWizard(EAttendantWizardScreens.MigrateCheckout, { posPlanId: posPlan.pos_plan_id });

    useOnChange(() => {
      const existing = findExistingVehicle(licensePlateNumber, licensePlateState);
      if (existing) setVehicleId(existing.vehicleId);
      return lookupMemberVehicle();
    }, [licensePlateNumber, licensePlateState]);

    return (
      <AttendantWizardLayout>
        {isWaiting ? (
          <EkLoadingScreen />
        ) : (
          <AttendantWizardManageVehicle
            vehicleId={vehicleId}
            isChargePerVehicle={info?.account_standard_approach__c === EAccountApproach.ChargePerVehicleMulti}
            hideVehicleImage
            checkIsDirty={false}
            loading={actions.loading}
            vehicleActions={{
              addVehicle: values => actions.addVehicle(values, goOn),
              modifyVehicle: values => actions.modifyVehicle(values, goOn),
              addLicensePlate: values =>
                values.does_not_have_license_plate
                  ? actions.addVehicleNoPlateRfidOnly(values, goOn)
                  : actions.addVehicleLicensePlateOnly(values, goOn),
              modifyLicensePlate: values => actions.modifyVehicleLicensePlateOnly(values, goOn),
            }}
          />
        )}
      </AttendantWizardLayout>
    );
  },
);
