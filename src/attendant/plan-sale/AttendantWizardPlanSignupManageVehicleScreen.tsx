import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/acting-for/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/navigation/useOpenInWizard';
import { AttendantWizardManageVehicle } from '@/attendant/vehicle-entry/AttendantWizardManageVehicle';
import { useAttendantWizardDefaultVehicleValues } from '@/attendant/vehicle-entry/useAttendantWizardDefaultVehicleValues';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EAccountApproach } from '@/common';
import { useBrandingContext } from '@/core';

/** The car that the plan is for. */
export function AttendantWizardPlanSignupManageVehicleScreen() {
  const { info } = useBrandingContext();
  const { vehicleId } = useVehicleContextAttendantApp();
  const defaultValues = useAttendantWizardDefaultVehicleValues();
  const actions = useAddVehicleActionsTryLinkSessionAttendantWizard();
  const openInWizard = useOpenInWizard();
  const goOn = () => openInWizard(EAttendantWizardScreens.PlanCheckout);

  return (
    <AttendantWizardLayout>
      <AttendantWizardManageVehicle
        vehicleId={vehicleId}
        defaultValues={defaultValues}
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
          skipAddVehicle: () => actions.addVehicle(undefined, goOn),
          navOnLicensePlateFound: () => openInWizard(EAttendantWizardScreens.MigrateLicensePlateFound),
        }}
      />
    </AttendantWizardLayout>
  );
}
